using LanternMarch.Tables;
using static LanternMarch.NotiConKind;

namespace LanternMarch.Content;

/// <summary>The red dots, by the button that they sit on, and what lights them.</summary>
static class BadgeTable
{
    public static void Fill(TableBook book)
    {
        Add("hunters", skill, weapon);
        Add("skills", skill);
        Add("weapons", weapon);
        Add("inventory", inventory);
        Add("quests", quest);
        Add("events", attendance);
        Add("mail", mail);
        Add("team", emblem);
        Add("emblems", emblem);
        Add("foldingBtns", mail);

        void Add(string id, params NotiConKind[] kinds) => book.Get<Noti.DataSet>().data.Add(id, new() { id = id, kinds = kinds });
    }
}
