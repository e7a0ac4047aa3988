namespace LanternMarch.Battle;

/// <summary>The way to the battle's camera; there is none in a fight without a picture.</summary>
public static class Main
{
    static readonly WorldLocal<CameraController?> camController = new();

    public static CameraController? CamController
    {
        get => camController.Value.Alive() ? camController.Value : null;
        set => camController.Value = value;
    }
}
