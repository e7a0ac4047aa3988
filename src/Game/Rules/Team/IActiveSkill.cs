namespace LanternMarch;

/// <summary>A team whose hunters draw their active skills from one gauge.</summary>
public interface IActiveSkill
{
    /// <summary>Set as it is, without regard to its limit.</summary>
    float activeGage { get; set; }

    float GetGage();

    /// <summary>Fills it up to its limit at most.</summary>
    void SetGage(float value);

    void UseGage(float value) => SetGage(GetGage() - value);
    void AddGage(float value) => SetGage(GetGage() + value);
}
