using LanternMarch.Tables;

namespace LanternMarch.UIData;

/// <summary>What a box in a package may give: weapons by their grades, or an offering.</summary>
public sealed class ItemBoxDetail : UIDataBase<ItemBoxDetail, ItemBoxDetail.Data>
{
    const int FirstGradeShown = 4;

    public sealed record GetDataSet(string itemBoxID);

    public enum BoxType { weapon = 0, sacrifice = 1 }

    public sealed class Data : IUIData
    {
        public string itemBoxName = "";
        public BoxType type;
        public List<Slot> slots = [];
    }

    /// <param name="max">0 if the amount is fixed.</param>
    public sealed record Slot(Sprite? sprite, string name, int min, int max);

    public override void SetData(object? param)
    {
        var id = ((GetDataSet)param!).itemBoxID;
        Db.itemBoxName = ItemBox.GetName(id);
        Db.slots = [];
        if (ItemBox.Get(id).HasKeyWord(ItemBox.Keyword.weaponRand)) ShowWeapons(id);
        else if (ItemBox.Get(id).HasKeyWord(ItemBox.Keyword.sacrifice)) ShowSacrifice(ItemBox.Get(id).GetDesc(1)!);
        else Log.to.E("잘못된 상자를 세부보기 하려고 함 {0}", id);
    }

    void ShowSacrifice(ItemBox.Desc desc)
    {
        Db.type = BoxType.sacrifice;
        Db.slots.Add(new(DynamicResourceManager.GetItemBoxSprite(desc.sprite), StringTools.ToLang(desc.nameID), desc.count[0], 0));
    }

    /// <summary>Lists the grades of weapons that the box may hold, without the lowest ones.</summary>
    void ShowWeapons(string id)
    {
        Db.type = BoxType.weapon;
        foreach (var (grade, min, max) in CaclWeaponCntByGrade.CaclGradeInfos(id))
        {
            if (grade < FirstGradeShown || max == 0) continue;
            var row = WeaponGrade.Get(grade)!;
            Db.slots.Add(new(DynamicResourceManager.GetWeaponSlotSprite(row.caseSpriteName), StringTools.ToLang(row.nameLangID), min, max));
        }
    }
}
