/*
 * Builds the fixed parts of the box once, and holds the helpers that fill them for each opening.
 * OnOpen calls ShowMessage and ShowIcon, and reaches AddButton through ShowButtons. Callers add
 * rows of things themselves once the box is open; AddItem makes a row with named, empty children,
 * and Fill finds these by name and puts the values in. Buttons and rows last until OnClose
 * destroys them.
 */
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UI;

partial class MsgBox
{
    const float WidestText = 480;

    Opacity cg;
    Label title, msg;
    Image icon;
    Column itemListRoot;
    Row buttonRow;

    protected override void Build()
    {
        Button blind;
        cg = Object.Add<Opacity>();
        this.With(
            blind = Part<Button>().Also<Button, Image>(static i => i.Colour = Theme.Veil).Fill().Still(),
            Column(gap: 20, Align.Top).Padding(48, 32, 48, 32).Also<Column, Image>(static i => i.Sprite = Sprite("window_panel")).At(Align.Centre).With(
                icon = Picture(null, 64),
                title = Label("", Theme.PopupTitle),
                msg = Label("", Theme.Speech).Aligned(Align.Top),
                itemListRoot = Column(gap: 8, Align.Top),
                buttonRow = Row(gap: 16)));
        blind.Clicked += OnClickBlind;
    }

    void ShowMessage(string text)
    {
        msg.Text = text;
        // An empty text hides the label, which lets a box consist of rows and buttons alone.
        msg.Within(WidestText).Object.SetActive(text != "");
    }

    void ShowIcon(IconType type)
    {
        icon.Object.SetActive(type != IconType.None);
        // Only None and Warning are told apart: every other type gets the picture for a quest.
        if (type != IconType.None) icon.Sprite = Sprite(type == IconType.Warning ? "icon_boss" : "icon_quest");
    }

    /// <summary>The button that agrees is highlighted.</summary>
    void AddButton(ButtonType type, string caption)
    {
        var button = type is ButtonType.Confirm or ButtonType.Yes ? PrimaryButton(caption) : SecondaryButton(caption);
        // Each button keeps its own type in this closure, and that is the value which buttonCB
        // receives.
        button.Clicked += () => CloseWithButton(type);
        // The map entry is what SetButton needs to change the caption later.
        buttonRow.With(_buttonMap[type] = button.Size(208, 56));
    }

    /// <summary>A row of things by its name: "Headline", "Asset" or "AssetToAsset".</summary>
    public Component AddItem(string itemName)
    {
        // The names given to the children here must match those that the AddItem_ methods pass to
        // Fill. A new kind of row needs both.
        Component item = itemName switch
        {
            "Headline" => Row().With(Text("Text")),
            "Asset" => Row(gap: 8).With(Thing("Icon"), Text("Text")),
            "AssetToAsset" => Row(gap: 8).With(Thing("Icon1"), Text("Text1"), Ornament("chevron"), Thing("Icon2"), Text("Text2")),
            _ => throw new KeyNotFoundException($"A message box has no item '{itemName}'."),
        };
        itemListRoot.With(item);
        return item;

        static Image Thing(string name) => Picture(null, 40).Named(name);
        static Label Text(string name) => Label("", Theme.Number).Named(name);
    }

    public Component AddItem_Headline(string text) => Fill(AddItem("Headline"), ("Text", text));
    public Component AddItem_Asset(Sprite? icon, int num) => Fill(AddItem("Asset"), ("Icon", icon), ("Text", $"{num}"));

    public Component AddItem_AssetToAsset(Sprite? icon1, string num1, Sprite? icon2, string num2) =>
        Fill(AddItem("AssetToAsset"), ("Icon1", icon1), ("Text1", num1), ("Icon2", icon2), ("Text2", num2));

    /// <summary>
    /// A name that the row doesn't have would fail at the first use of child, as there is no check
    /// for it.
    /// </summary>
    static Component Fill(Component item, params ReadOnlySpan<(string Child, object? Value)> values)
    {
        foreach (var (name, value) in values)
        {
            var child = item.Object.Child(name)!;
            // The child decides how its value is read: a label needs a string, an image takes a
            // sprite or null.
            if (child.Find<Label>() is { } label) label.Text = (string)value!;
            else child.Find<Image>()!.Sprite = (Sprite?)value;
        }
        return item;
    }
}
