namespace LanternMarch.Battle;

/// <summary>Gives the battle's camera; null in a fight without a picture.</summary>
public static class Main
{
    static readonly WorldLocal<CameraController?> camController = new();

    public static CameraController? CamController
    {
        get => camController.Value.Alive() ? camController.Value : null;
        set => camController.Value = value;
    }
}
