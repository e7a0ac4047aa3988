/*
 * Describes a hell and the team chosen for it as plain records, filled directly because the
 * inherited SetData does nothing.
 */
namespace LanternMarch.UIData;

/// <summary>A hell before a team sets out for it.</summary>
public sealed class SoulExpeditionReady : Placeholder<SoulExpeditionReady, SoulExpeditionReady.Data>
{
    public sealed class Data : IUIData
    {
        /// <summary>
        /// With no member for none, an unset effect reads as weapon. Convert to
        /// SoulExpeditionProgress.SpecailEffect by adding one: stone is 1 here but 2 there, where 1
        /// means weapon.
        /// </summary>
        public enum SpecailEffect { weapon = 0, stone = 1, sacrifice = 2, hellCoin = 3 }

        /// <summary>
        /// The @ isn't part of the name, so List&lt;slot&gt; below means this type.
        /// </summary>
        public sealed class @slot
        {
            public Sprite? spHunter;
            public bool isSpecial;
        }

        /// <summary>The parameter of ExpeditionConfirm.</summary>
        public sealed class SeConfirmOpenData
        {
            public Action? onStart;
            public bool isBoost;
        }

        public string hellName = "";
        public int hellLv, jewelCost, currenJewel;
        public List<slot>? slots;
        public Sprite? boostHunter;
        public SpecailEffect effect;
        public Action? TeamSetting, onStart;
    }

    public void OnOpenStartPop(Action onStart, bool isBoost) { }
}
