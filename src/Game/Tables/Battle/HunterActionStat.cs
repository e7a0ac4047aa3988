namespace LanternMarch.Tables;

/// <summary>The damage of each hit of a hunter's two attacks. The game loads no such table.</summary>
public sealed class HunterActionStat
{
    public string hunterID = "";

    /// <summary>Percent of the attack, by hit.</summary>
    public float[] atk_01_values = [], atk_02_values = [];

    /// <summary>A factor; attacks and hits count from 1.</summary>
    public float GetAttackValue(int atkIndex, int hitIndex)
    {
        switch (atkIndex)
        {
            case 1: return atk_01_values[hitIndex - 1] * 0.01f;
            case 2: return atk_02_values[hitIndex - 1] * 0.01f;
            default:
                const string failed = "공격력 계수 가져오기 실패 actor - {0}, atkindex - {1}, hitIndex - {2}";
                LogEx.E(Log.to, failed, hunterID, atkIndex, hitIndex - 1);
                return 0;
        }
    }
}
