/*
 * Answers what a hunter's levels and skills would give back, by passing the current player's
 * record to the overloads that take one.
 */
using LanternMarch.UserData;

namespace LanternMarch;

public static partial class Logic_EssenceRefund
{
    public static BigNum CalSamLvUpRefund(string actorID) => CalSamLvUpRefund(UserDataMan.data, actorID);
    public static BigNum CalSkillLvUpRefund(string actorID) => CalSkillLvUpRefund(UserDataMan.data, actorID);
    public static BigNum CalculateTotalRefund(string actorID) => CalculateTotalRefund(UserDataMan.data, actorID);
}
