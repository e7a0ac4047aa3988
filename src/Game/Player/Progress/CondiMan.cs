using LanternMarch.UserData;

namespace LanternMarch;

public static partial class CondiMan
{
    static readonly WorldLocal<bool> isOn = new();

    /// <summary>Once for each game scene: from then on progress counts. What came before, the record tells.</summary>
    public static void Init()
    {
        EmblemMan.In.Init();
        UnlockMan.In.Init();
        isOn.Value = true;
        QuestMan.In.Init();
    }

    /// <summary>Tells emblems, unlocks and quests what the player has done.</summary>
    public static void BroadCast(ConditionKind kind, int eventNo, string? targetID, CondiInfo.ValueType valType, int value) =>
        BroadCastCondi(new(kind, eventNo, targetID, valType, value));

    public static void BroadCastCondi(CondiInfo condi)
    {
        if (!isOn.Value) return;
        EmblemMan.In.ConditionChanged(condi);
        UnlockMan.In.ConditionChanged(condi);
        QuestMan.In.ConditionChange(condi);
    }

    /// <summary>Told by a screen that opens. It counts if the guide waits for it, or always.</summary>
    public static void BroadCastForGuideQuestUI(string targetUI, bool activatedOnly)
    {
        if (!activatedOnly || UserDataMan.data.quests.GetCurGuideQuestData()?.Check(ConditionKind.ui, 0, targetUI) == true)
            BroadCast(ConditionKind.ui, 0, targetUI, CondiInfo.ValueType.add, 1);
    }

    /// <summary>Whether an emblem or an unlock that waits for so much of this is now reached.</summary>
    internal static bool Fulfils(this CondiInfo condi, int eventNo, string target, int require) =>
        condi.eventNo == eventNo && (condi.target ?? "") == target && condi.GetValue() >= require;

    /// <summary>Where the player is with that: what he added last, the record knows too.</summary>
    static int GetValue(this CondiInfo condi) => condi.valType == CondiInfo.ValueType.cur
        ? condi.value
        : GetCurValueFromUserData(UserDataMan.data, condi.kind, condi.eventNo, condi.target ?? "");
}
