namespace LanternMarch;

/// <summary>A line of what the player receives, or may receive. A user buff counts in seconds.</summary>
public readonly record struct UIItemInfo(RewardBox.Kind kind, Sprite? sprite, string name, string count)
{
    const int FewLines = 3;

    public UIItemInfo(RewardBox.Kind kind, string targetId, int count) : this(kind, targetId, $"{count}") { }

    UIItemInfo(RewardBox.Kind kind, string targetId, string count)
        : this(kind, RewardBox.GetKindIcon(kind, targetId), RewardBox.GetKindName(kind, targetId), count) => id = targetId;

    /// <summary>Null in a preview, where it isn't certain what comes.</summary>
    public string? id { get; }

    /// <summary>The grade whose frame it has.</summary>
    public int Grade => (kind, id) switch
    {
        (RewardBox.Kind.weapon, { } weapon) => Tables.Weapon.Get(weapon)!.grade,
        (RewardBox.Kind.box, { } box) => Tables.ItemBox.GetGrade(box),
        _ => 1,
    };

    /// <summary>A mere amount. Hunters and weapons are none: the player wants to look at them.</summary>
    public bool IsCounted => kind is not (RewardBox.Kind.hunter or RewardBox.Kind.weapon);

    /// <summary>All but the user buffs, kind by kind.</summary>
    public static List<UIItemInfo> ConvFromRewardBox(RewardBox rb) =>
    [
        .. rb.hunters.Select(id => new UIItemInfo(RewardBox.Kind.hunter, id, 1)),
        .. Lines(RewardBox.Kind.sacrifice, rb.sacrifices),
        .. Lines(RewardBox.Kind.weapon, rb.weapons),
        .. Lines(RewardBox.Kind.asset, rb.assets),
        .. rb.bigsets.Select(entry => new UIItemInfo(RewardBox.Kind.bigset, entry.Key, entry.Value.ToString())),
        .. Lines(RewardBox.Kind.ticket, rb.tickets),
        .. Lines(RewardBox.Kind.box, rb.boxes),
    ];

    public static List<UIItemInfo> ConvFromPreviewBox(PreviewBox previewBox) =>
        previewBox.infos.ConvertAll(info => new UIItemInfo(RewardBox.Kind.box, info.sprite, info.name, info.GetCount()));

    public static void OpenRewardPopup(List<UIItemInfo> infoL) =>
        (infoL.Count < FewLines ? UIID.Pop_RewardSingle : UIID.Pop_Rewards).Open(infoL);

    static IEnumerable<UIItemInfo> Lines(RewardBox.Kind kind, DicInt counts) =>
        counts.Select(entry => new UIItemInfo(kind, entry.Key, entry.Value));
}
