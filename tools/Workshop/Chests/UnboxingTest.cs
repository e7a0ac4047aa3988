/*
 * Unpacks a chosen box a chosen number of times and shows the result in a list and a popup. The
 * two text fields feed boxID and openCount, and each change ends in Allow, which switches the
 * buttons. The ticked hunters are gathered in ownHunters. Both buttons go through Unpack, which
 * reads these three, so every click makes a new set of rewards; only the popup differs.
 */
using System.Globalization;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.Workshop;

/// <summary>Opens any box any number of times, for a player who owns the hunters that are ticked.</summary>
sealed class UnboxingTest : Component
{
    const int MostDigits = 4;

    /// <summary>
    /// Holds each id once, since SelectOwnHunter looks before it adds.
    /// </summary>
    readonly List<string> ownHunters = [];
    InputField inputBoxID, inputCnt;
    Label txtBoxInfo, txtHuntersCount;
    Grid huntersView;
    TextButton unbox, shopBox;
    string boxID = "";
    int openCount;

    /// <summary>Lists what came out.</summary>
    internal GenUnboxing? genUnboxing { get; set; }

    protected override void Build()
    {
        this.With(
            Column(gap: 12).At(Align.TopLeft).With(
                Row(gap: 12).With(inputBoxID = Kit.TextField("Box"), inputCnt = Kit.TextField("Count", MostDigits).Width(120)),
                txtBoxInfo = Label("", Theme.Body),
                Row(gap: 12).With(
                    unbox = Kit.PrimaryButton("Unbox", OnClickUnbox).Size(200, 56),
                    shopBox = Kit.SecondaryButton("As a purchase", OnClickShopBox).Size(200, 56))),
            txtHuntersCount = Label("", Theme.Text).At(Align.BottomLeft, 0, 170),
            huntersView = Part<Grid>(static g => (g.Columns, g.Cell, g.Gap) = (6, new(196, 48), new(8))).Fit().At(Align.BottomLeft, 0, 40));
        // Subscribed in Build, before Start writes the first box and count into the fields.
        inputBoxID.Changed += OnBoxChanged;
        inputCnt.Changed += OnCountChanged;
    }

    protected override void Start()
    {
        huntersView.Show(UserData.Hunters.CollectAllHunters(combatOnly: true), (SlotHunterToggle slot, string hunter) =>
        {
            slot.Init(hunter, true, SelectOwnHunter);
            // Init sets the tick before it stores the callback, so a new slot reports nothing and
            // the hunter has to be entered here.
            SelectOwnHunter(true, hunter);
        });
        (inputBoxID.Text, inputCnt.Text) = ("000104", "10");
    }

    public void SelectOwnHunter(bool isOn, string id)
    {
        // Adding an id twice would raise the count shown below, and a single Remove would leave
        // one behind.
        if (!isOn) ownHunters.Remove(id);
        else if (!ownHunters.Contains(id)) ownHunters.Add(id);
        txtHuntersCount.Text = $"보유중인 헌터 수 : {ownHunters.Count}";
    }

    void OnBoxChanged(string text)
    {
        boxID = text;
        // The description is optional, and a box without one gets a fixed message instead.
        if (ItemBox.Db.data.TryGetValue(boxID, out var box))
            txtBoxInfo.Text = box.GetDesc(0) is { } desc
                ? $"Sprite : {desc.sprite} \nDesc : {StringTools.ToLang(desc.nameID)}"
                : "설명등록이 없는 상품입니다";
        Allow();
    }

    /// <summary>What isn't a number opens nothing.</summary>
    void OnCountChanged(string text)
    {
        // NumberStyles.None takes digits alone: "0010" gives 10, while "-5", " 10" and "1,000"
        // give 0, which keeps the buttons off.
        openCount = int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var count) ? count : 0;
        Allow();
    }

    /// <summary>
    /// Has to run after every change of boxID or openCount, because Unpack doesn't check them
    /// again.
    /// </summary>
    void Allow()
    {
        unbox.Interactable = openCount > 0 && ItemBox.Db.data.ContainsKey(boxID);
        // The screen of a purchase names the product, so there must be one of this id.
        shopBox.Interactable = unbox.Interactable && Shop.Db.data.ContainsKey(boxID);
    }

    /// <summary>
    /// The list and the popup get the same rewards object, so they show the same draw. Without a
    /// genUnboxing the list is skipped.
    /// </summary>
    RewardBox Unpack()
    {
        var rewards = RewardBox.NewUnpack(boxID, openCount, ownHunters);
        genUnboxing?.GenerateUnBoxingList(rewards);
        return rewards;
    }

    void OnClickUnbox() => UIID.Pop_GetItems.Open(Unpack());
    void OnClickShopBox() => UIID.Pop_ShopItemRecept.Open(new UIData.ShopBoxOpen.OpenData(boxID, Unpack()));
}

/// <summary>Whether the player owns a hunter.</summary>
sealed class SlotHunterToggle : Component
{
    Toggle toggle;
    Label txtName;
    Action<bool, string>? onToggled;

    protected override void Build()
    {
        this.With(Row(gap: 8).Fill().With(toggle = Kit.CheckBox(), txtName = Label("", Theme.Text).OneLine(smallest: 14).Grow()));
        // Reads onToggled at the moment of the change, so the slot can be built before Init brings
        // the callback.
        toggle.Changed += isOn => onToggled?.Invoke(isOn, txtName.Text);
    }

    public void Init(string id, bool isOn, Action<bool, string> onToggled)
    {
        (txtName.Text, toggle.IsOn) = (id, isOn);
        // Stored last, so that setting the tick on a new slot doesn't call it.
        this.onToggled = onToggled;
    }
}
