using static LanternMarch.ENEMY_BATTLE_TYPE;

namespace LanternMarch.Content;

/// <summary>Who stands in a stage of the model, and how strong.</summary>
static class Lineup
{
    public static Fighter Hunter(string id, int soulLevel, double rebirthLevel)
    {
        var growth = Math.Pow(1 + Balance.HunterGrowthPerSoulLevel, soulLevel - 1) * Math.Pow(1 + Balance.HunterGrowthPerRebirthLevel, rebirthLevel);
        var fighter = Make(Balance.Hunters[id], growth, 0);
        fighter.Skill = 2.5;
        return fighter;
    }

    public static List<Fighter> Enemies(int stage)
    {
        var growth = Math.Pow(1 + Balance.Hells["dosan"].Growth * 0.01, stage - 1);
        var all = new List<Fighter>();
        foreach (var (g, group) in Groups(stage).Index())
            foreach (var (i, type) in group.Index())
                all.Add(Make(Balance.Enemies[type], growth, (g + 1) * Balance.GroupDistance + 4.0 * (i + 1) / (group.Length + 1)));
        return all;
    }

    static ENEMY_BATTLE_TYPE[][] Groups(int stage) => stage switch
    {
        < 3 => [[cM], [cM], [cM, cM]],
        < 10 => [[cM], [cM, cM], [cM, cR]],
        < 20 => [[cM, cM], [cM, cR], [cM, nM]],
        _ => [[cM, cM, cR], [cM, nM], [cM, cR, nM]],
    };

    static Fighter Make(Balance.Figures f, double growth, double x) => new()
    {
        X = x, Atk = f.Atk * growth, Def = f.Def * growth, Hp = f.Hp * growth, Speed = f.Speed, Reach = f.Reach,
        AttackSpeed = f.AttackSpeed, CritRate = f.CritRate, CritFactor = 1.5 + f.CritDamage * 0.01, Dodge = f.Dodge,
        Accuracy = f.Accuracy, DefPen = f.DefPen,
    };
}
