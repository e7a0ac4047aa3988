using LanternMarch.UserData;

namespace LanternMarch;

public static partial class CondiMan
{
    static readonly WorldLocal<bool> isOn = new();

    /// <summary>To be called once for each game scene. Earlier progress is read from the record; from now on broadcasts count.</summary>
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

    /// <summary>For a screen that opens. With activatedOnly, it counts only if the present guide quest asks for that screen.</summary>
    public static void BroadCastForGuideQuestUI(string targetUI, bool activatedOnly)
    {
        if (!activatedOnly || UserDataMan.data.quests.GetCurGuideQuestData()?.Check(ConditionKind.ui, 0, targetUI) == true)
            BroadCast(ConditionKind.ui, 0, targetUI, CondiInfo.ValueType.add, 1);
    }

    /// <summary>Whether this progress reaches what an emblem or an unlock asks for.</summary>
    internal static bool Fulfils(this CondiInfo condi, int eventNo, string target, int require) =>
        condi.eventNo == eventNo && (condi.target ?? "") == target && condi.GetValue() >= require;

    /// <summary>The new total. Where only an addition is told, the record has the total.</summary>
    static int GetValue(this CondiInfo condi) => condi.valType == CondiInfo.ValueType.cur
        ? condi.value
        : GetCurValueFromUserData(UserDataMan.data, condi.kind, condi.eventNo, condi.target ?? "");
}
