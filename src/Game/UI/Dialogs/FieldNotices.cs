using System.Numerics;
using LanternMarch.Tables;
using LanternMarch.UI;
using static LanternMarch.Engine.Parts;
using static LanternMarch.UI.Kit;

namespace LanternMarch.UIHunters;

/// <summary>A short answer to a press. It rises a little while it fades, and the next one takes its place.</summary>
public sealed class Pop_NoticeAlert : NoticeScreen
{
    const float Way = 12;

    protected override Importance Importance => Importance.Answer;

    public override void OnOpen(object? param)
    {
        // Closes earlier ones only: this one counts as open after its OnOpen.
        UIID.Pop_NoticeAlert.CloseAll();
        // A short message has the same place and would cover this one.
        if (ShortMsg.activated) ShortMsg.In.Close();
        base.OnOpen(param);
    }

    protected override Component MakeBody()
    {
        txtContent.Style = Theme.Number;
        return NoticePlate(txtContent);
    }

    protected override void Show(string text)
    {
        base.Show(text);
        txtContent.Within(NoticeWords);
    }

    protected override Tween Leave() => Object.Sequence()
        .Append(trfBody.Object.Rect.ShiftTo(new Vector2(0, Way), 2.5f).Ease(Ease.InCirc))
        .Join(canvasGroup.FadeTo(0, 2.5f).Ease(Ease.InCirc));
}

/// <summary>Tells that the march turns back from a stage that nobody can win. It fades where it stands.</summary>
public sealed class Pop_NoticeDeadLock : NoticeScreen;

/// <summary>A chest was found: opened with its id.</summary>
public sealed class Pop_NoticeBox : NoticeScreen
{
    Image sp_boxIcon;

    protected override Component MakeBody()
    {
        // High enough that the hunters' talk about the chest has room below.
        var body = base.MakeBody().At(Align.Top, 0, 88).With(sp_boxIcon = Picture(null, 56));
        sp_boxIcon.Object.SiblingIndex = 0;
        return body;
    }

    protected override void Show(string boxID)
    {
        sp_boxIcon.Sprite = ItemBox.GetBoxSprite(boxID);
        txtContent.Text = Say(210010, RewardBox.GetKindName(RewardBox.Kind.box, boxID));
    }
}
