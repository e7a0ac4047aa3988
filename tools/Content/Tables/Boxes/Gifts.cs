using LanternMarch.Gift;
using LanternMarch.Tables;

namespace LanternMarch.Content;

/// <summary>Boxes that are opened as soon as they are given: by mail, by the attendance book, after a wait.</summary>
static class Gifts
{
    public static void Fill(TableBook book)
    {
        Add(MsgTemplate.FIRST_LOGIN, ("Welcome parcel", "마중 보따리"), Balance.FirstLogin);
        Add(MsgTemplate.FIRST_SAM, ("Reborn parcel", "환생 보따리"), Balance.FirstRebirth);
        AddEach(Kind.hourlyLogin, ("Packed meal", "도시락"), Balance.Meals);
        AddEach(Kind.dailyLogin, ("Page of the attendance book", "출석부 한 장"), Balance.Attendance);
        AddEach(Kind.present, ("Something the lantern found", "등불이 주운 것"), Balance.Presents);
        foreach (var paid in Balance.PaybackPoints)
            Add(MsgTemplate.GetPaybackMailId(paid), ("Thank-you parcel", "감사 보따리"), PayBack(paid));

        void Add(string id, Words name, string contents) => BoxLook.Wrapped(name).Add(book, id, Contents.Read(contents));

        void AddEach(Kind kind, Words name, string[] contents)
        {
            foreach (var (i, content) in contents.Index()) Add(DataCount.MakeRewardId(kind, i), name, content);
        }
    }

    static string PayBack(int paid)
    {
        var jewels = $"jewel {paid / Balance.MoneyPerPaybackJewel}";
        return $"{jewels}, stoneCw {paid / Balance.MoneyPerPaybackStone}";
    }
}
