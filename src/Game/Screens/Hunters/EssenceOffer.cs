using LanternMarch.Tables;
using LanternMarch.UI;
using LanternMarch.UserData;

namespace LanternMarch.UIHunters;

/// <summary>A button that sells a level for essence. Where there is none to be had, it says why.</summary>
static class EssenceOffer
{
    /// <summary>A hunter's next rebirth level.</summary>
    internal static void OfferSamsaraLv(this DealButton button, string hunter)
    {
        var level = UserDataMan.data.hunters.GetSamsaraLv(hunter);
        if (EssenceCost.IsMaxSamLv(level)) button.Refuse(Kit.Say(Constant.UI.MAX));
        else button.OfferLevel($"{Kit.Say(60002)} {level + 1}", EssenceSteps.GetHunterCost(UserDataMan.data, hunter));
    }

    internal static void OfferLevel(this DealButton button, string does, BigNum cost)
    {
        var canPay = UserDataMan.data.bigset.essence >= cost;
        button.Offer(canPay ? does : Kit.Say(63002), $"{cost}", canPay);
    }
}
