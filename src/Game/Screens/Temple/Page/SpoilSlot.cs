using System.Collections.Immutable;
using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UIData;
using static LanternMarch.Engine.Parts;

namespace LanternMarch.UIDun;

/// <summary>A weapon to be won in the temple, with the face of its hunter. Until it is drawn, a box stands for it.</summary>
public sealed class SpoilSlot : ItemSlot
{
    const float SecondsOfWeapon = 0.1f;

    /// <summary>These weapons flicker by while the real one is drawn.</summary>
    static readonly ImmutableArray<string> rolling = ["DK0300", "AS0200", "EX0400"];

    Image hunter;
    Routine? _corRolling;
    int _index;

    protected override void Build()
    {
        base.Build();
        this.Size(128, 128).With(hunter = Kit.Picture(null, 42).At(Align.TopLeft, -5, -5));
    }

    /// <summary>Null for a weapon that isn't drawn yet: a box is shown.</summary>
    public void Show(DungeonExpedition.WeaponSlot? spoil)
    {
        _corRolling?.Stop();
        if (spoil != null) Show(spoil.weapon, spoil.grade);
        else Show(DynamicResourceManager.GetItemBoxSprite("box_weapon"), 1);
        (hunter.Sprite, hunter.Enabled, Corner) = (spoil?.hunter, spoil != null, $"X {spoil?.count ?? 0}");
    }

    public void Roll()
    {
        _corRolling?.Stop();
        _corRolling = StartRoutine(Flicker());
        hunter.Enabled = false;

        IEnumerator<Wait> Flicker()
        {
            while (true)
            {
                _index = (_index + 1) % rolling.Length;
                Show(Weapon.GetSprite(rolling[_index]), 1);
                Corner = $"X {_index + 1}";
                yield return Wait.Seconds(SecondsOfWeapon);
            }
        }
    }
}
