using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.UIHunters;

/// <summary>Lets a button sell a level for essence. While the player can't pay, the button is off and says so.</summary>
public static class EssenceOffer
{
    /// <summary>A hunter's next rebirth level.</summary>
    public static void OfferSamsaraLv(this DealButton button, string hunter)
    {
        var level = UserDataMan.data.hunters.GetSamsaraLv(hunter);
        if (EssenceCost.IsMaxSamLv(level)) button.Refuse(Kit.Say(Constant.UI.MAX));
        else
        {
            var next = $"{Kit.Say(60002)} {level + 1}";
            button.OfferLevel(next, $"{next}: {Kit.Say(63002)}", EssenceSteps.GetHunterCost(UserDataMan.data, hunter));
        }
    }

    internal static void OfferLevel(this DealButton button, string does, BigNum cost) => button.OfferLevel(does, Kit.Say(63002), cost);

    static void OfferLevel(this DealButton button, string does, string refuses, BigNum cost)
    {
        var canPay = UserDataMan.data.bigset.essence >= cost;
        button.Offer(canPay ? does : refuses, cost.InFull(), canPay);
    }
}
