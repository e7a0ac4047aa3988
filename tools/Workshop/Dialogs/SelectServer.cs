/*
 * Lets the player pick one region from a list and confirm it. OnOpen builds a row for each market
 * and then selects the recommended one. A click on a row travels through its _onClick to
 * SelectItem, which lights the row and enables the confirm button; OnConfirm hands the market to
 * onSelect and closes. OnClose removes the rows, so that the next opening starts with an empty
 * list.
 */
using LanternMarch.Network;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

/// <summary>A choice of regions, with a recommended one on top.</summary>
public sealed class SelectServer : UIObject
{
    public sealed record Param(
        List<ConnectSettings.Market> markets, ConnectSettings.Market recommendMarket, Action<ConnectSettings.Market>? onSelect);

    Column list;
    TextButton confirm;
    Param? _param;
    List<SelectServerItem> _items = [];
    SelectServerItem? _selectedItem;

    protected override void Build() => this.With(PopupFrame(Say("Choose a region", "지역 선택"), "options", Close).With(
        list = Column(gap: 12),
        confirm = PrimaryButton(StringTools.ToLangSys(1110), OnConfirm).Size(208, 56)));

    public override void OnOpen(object? param)
    {
        base.OnOpen(param);
        _param = (Param)param!;
        BuildList(_param.markets, _param.recommendMarket);
        // Needs the rows from BuildList, since SelectItem searches _items.
        SelectItem(_param.recommendMarket);
    }

    public override void OnClose()
    {
        base.OnClose();
        list.Object.DestroyChildren();
        _items.Clear();
    }

    public void BuildList(List<ConnectSettings.Market> markets, ConnectSettings.Market recommendMarket)
    {
        _items = [.. markets.Select(market => Part<SelectServerItem>(item => item.Init(market, OnClick)))];
        foreach (var item in _items) list.With(item);
        // Moves the row on the screen only; _items keeps the order of the markets. If the
        // recommended market isn't in the list, nothing moves.
        if (_items.Find(item => item.market == recommendMarket) is { } recommended) recommended.Object.SiblingIndex = 0;
    }

    public void OnClick(ConnectSettings.Market market) => SelectItem(market);

    public void SelectItem(ConnectSettings.Market market)
    {
        // A market without a row leaves null here, which turns the confirm button off until the
        // player picks a row. Rows are compared by market, so two rows of the same market would
        // both light up.
        _selectedItem = _items.Find(item => item.market == market);
        foreach (var item in _items) item.SetSelect(item.market == market);
        confirm.Interactable = _selectedItem != null;
    }

    public void OnConfirm()
    {
        if (_selectedItem == null) return;
        _param?.onSelect?.Invoke(_selectedItem.market);
        Close();
    }
}

/// <summary>One region.</summary>
public sealed class SelectServerItem : Component
{
    Label title;
    Image selectFrame;
    Action<ConnectSettings.Market>? _onClick;

    public ConnectSettings.Market market { get; set; }

    protected override void Build()
    {
        var button = Object.Add<Button>();
        Object.Add<Image>(static i => i.Sprite = Sprite("list_row"));
        button.Clicked += OnClick;
        this.Size(420, 64).With(
            selectFrame = Ornament("list_row_on").Fill(),
            title = Label("", Theme.Heading).At(Align.Left, 28));
    }

    /// <summary>
    /// Needs the label and frame that Build makes. The row starts unlit, and SelectItem lights it.
    /// </summary>
    public void Init(ConnectSettings.Market market, Action<ConnectSettings.Market> onClick)
    {
        (this.market, _onClick) = (market, onClick);
        title.Text = $"{market}";
        SetSelect(false);
    }

    public void SetSelect(bool isOn) => selectFrame.Object.SetActive(isOn);
    public void OnClick() => _onClick?.Invoke(market);
}
