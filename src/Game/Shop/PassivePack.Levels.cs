/*
 * Shows the shop slots that are bought level by level. Refresh copies the level from the player's
 * record and derives the price from it; the button and effect texts are then built from those
 * copies, so they stay as they were until the next Refresh. Only IsBuyable looks at the record
 * again.
 */
using System.Globalization;

namespace LanternMarch.Tables;

public sealed partial class PassivePack
{
    const int SoldOut = 1011650, FromRank = 1011660, Highest = 1011730, Comma = 21280;

    /// <summary>A slot whose level rises with each purchase, and with it the price.</summary>
    public abstract class Levelled(Data data) : Info(data)
    {
        public int lv { get; private set; }
        public bool isMax => lv >= data.maxLv;

        public override void Refresh()
        {
            lv = Record.hellBuff.GetLv(data.id);
            // Replaces the price for level 0 that the constructor of Info set.
            price = Shop.GetPassivePrice(data.id, lv);
        }
    }

    public sealed class HideLv(Data data) : Levelled(data)
    {
        public int curLvEffect => (int)GetStatValue(data, lv, 0);
        public int nextLvEffect => (int)GetStatValue(data, lv + 1, 0);

        /// <summary>
        /// Whatever makes IsBuyable false, the player sees the same text.
        /// </summary>
        public override string GetButtonText() => IsBuyable() ? base.GetButtonText() : StringTools.ToLang(SoldOut);
    }

    /// <summary>Raises the team, but never above its rank.</summary>
    public sealed class Passive(Data data) : Levelled(data)
    {
        public string lvUnit => StringTools.ToLang(data.lvUnitId);
        public int teamRank { get; private set; }
        /// <summary>
        /// A purchase leads to level lv + 1, which the team's rank must reach: from level 4 it
        /// takes rank 5.
        /// </summary>
        public int requireRank => lv + 1;

        public override void Refresh()
        {
            base.Refresh();
            teamRank = Record.stageInfo.GetTeamRank();
        }

        /// <summary>
        /// The highest level is tested first, as a higher rank wouldn't help there.
        /// </summary>
        public override string GetButtonText() =>
            isMax ? StringTools.ToLang(Highest) :
            teamRank < requireRank ? StringTools.ToLangForm(FromRank, requireRank) :
            base.GetButtonText();

        /// <summary>
        /// Pieces of text with their styles, "tmp" for numbers and "txt" for words. Line 1 is the level, 2 its effects, 0 both.
        /// </summary>
        public List<(string style, string text)> MakeEffectText(int lv, int line)
        {
            // The parameter lv hides the property, so a caller can also ask for the text of
            // another level, such as the next.
            List<(string, string)> pieces = [];
            if (line is 0 or 1) pieces.AddRange([("tmp", lv.ToString(CultureInfo.InvariantCulture)), ("txt", lvUnit + " ")]);
            if (line is 1 or < 0) return pieces;
            foreach (var effect in data.effects)
            {
                if (effect != data.effects[0]) pieces.Add(("txt", StringTools.ToLang(Comma)));
                pieces.Add(("tmp", GetStatValue(effect, lv).ToString("0.##", CultureInfo.InvariantCulture)));
                pieces.Add(("txt", StringTools.ToLang(effect.unitId)));
            }
            return pieces;
        }
    }
}
