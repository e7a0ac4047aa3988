namespace LanternMarch;

/// <summary>A team whose hunters draw their active skills from one gauge.</summary>
public interface IActiveSkill
{
    /// <summary>Setting this doesn't look at the gauge's limit.</summary>
    float activeGage { get; set; }

    float GetGage();

    /// <summary>Sets the gauge, up to its limit at most.</summary>
    void SetGage(float value);

    void UseGage(float value) => SetGage(GetGage() - value);
    void AddGage(float value) => SetGage(GetGage() + value);
}
