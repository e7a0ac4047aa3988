/*
 * Fills the weapon grades of a TableBook and then its weapons. Each hunter in WeaponTraits.All
 * gets Weapon.MAX_TYPE_INDEX weapons, with stats from his traits and names from WeaponNames. The
 * grade data is replaced as a whole, while weapons are added to what the table holds.
 */
using LanternMarch.Tables;
using static LanternMarch.UserData.Weapons;

namespace LanternMarch.Content;

static class WeaponTable
{
    public static void Fill(TableBook book)
    {
        FillGrades(book);
        var names = new WeaponNames();
        var weapons = book.Get<Weapon.DataSet>().data;
        foreach (var (hunter, traits) in WeaponTraits.All)
            for (var rung = 0; rung < Weapon.MAX_TYPE_INDEX; rung++)
            {
                // With four to a grade, rung 5 is place 1 of grade 2.
                var (grade, place) = (rung / Weapon.PerGrade + 1, rung % Weapon.PerGrade);
                var id = ComposeWeaponId(hunter, grade, place);
                var worn = traits.Worn(place);
                // The count is read before the weapon goes in, so the first in an empty table has
                // index 0.
                weapons.Add(id, new()
                {
                    weaponID = id, index = weapons.Count, grade = grade, gradeIndex = place, hunter = hunter,
                    nameLangID = names[id].In(book),
                    spriteName = id, gradeSlotSpriteName = $"frame_{grade}", lineGradeSpriteName = $"line_{grade}",
                    opt_01 = worn[0], opt_02 = worn[1], opt_03 = worn.ElementAtOrDefault(2), opt_04 = worn.ElementAtOrDefault(3),
                    opt_own_01 = traits.Kept[place],
                });
            }
    }

    static void FillGrades(TableBook book)
    {
        Words[] names =
        [
            ("Old weapon", "낡은 무기"), ("Fine weapon", "좋은 무기"), ("Keen weapon", "예리한 무기"),
            ("Storied weapon", "이름난 무기"), ("Noble weapon", "고귀한 무기"), ("Undying weapon", "불멸의 무기"),
        ];
        // The order of the names decides the grade: "Keen weapon", at i = 2, becomes grade 3.
        book.Get<WeaponGrade.DataSet>().data = [.. names.Select((name, i) => new WeaponGrade.Data
        {
            grade = i + 1, gradeType = (WEAPON_GRADE)(i + 1), nameLangID = name.In(book), caseSpriteName = $"case_{i + 1}",
            slotFrameName = $"frame_{i + 1}", slotBackName = $"back_{i + 1}",
            itemBoxSlotFrameName = $"frame_{i + 1}", itemBoxSlotBackName = $"back_{i + 1}",
        })];
    }
}
