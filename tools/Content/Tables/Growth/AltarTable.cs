/*
 * Fills the altar table with one row for each offering, keyed by the offering's id. The rows
 * differ only in what they pass to the local Add: the stat raised, a growth from Balance and the
 * texts. Add takes the name and unit of the stat from StatText, puts the texts into the book and
 * keeps their numbers in the row. How strong an altar is can thus be changed in Balance alone, and
 * how its effect is worded in StatText.
 */
using LanternMarch.Tables;
using static LanternMarch.STAT;

namespace LanternMarch.Content;

/// <summary>Twelve altars. The id of each is the offering that it takes.</summary>
static class AltarTable
{
    public static void Fill(TableBook book)
    {
        // The growth comes as one tuple so that altars of the same kind share a single Balance
        // entry: a change to AltarStrength reaches candle, incense, riceBowl and coinString
        // together.
        void Add(string offering, Words offeringName, STAT raises, (float Start, float Add, bool ByTens) growth,
            Words name, Words explain)
        {
            var stat = StatText.Of(raises);
            // The sprite name is built from the id, so renaming an offering also changes which
            // sprite is asked for. A stat without a unit gets unitLangID 0, and ByTens becomes 1
            // or 0 in addTerm.
            book.Get<Altar.DataSet>().data.Add(offering, new()
            {
                id = offering, nameLangID = name.In(book), explainLangID = explain.In(book), effectLangID = stat.Name.In(book),
                sacNameLangID = offeringName.In(book), sacSpriteName = $"sac_{offering}", statID = raises,
                unitLangID = stat.Unit is { } unit ? unit.In(book) : 0,
                startVal = growth.Start, addVal = growth.Add, addTerm = growth.ByTens ? 1 : 0,
            });
        }

        // This gives a row with id "candle", sprite "sac_candle" and statID TEAM_ATK, whose
        // startVal and addVal are the Start and Add of Balance.AltarStrength.
        Add("candle", ("Candle", "초"), TEAM_ATK, Balance.AltarStrength,
            ("Altar of Small Flames", "작은 불꽃의 제단"), ("Someone down there is afraid of the dark too.", "저 아래에도 어둠이 무서운 분이 계십니다."));
        Add("incense", ("Incense", "향"), TEAM_HP, Balance.AltarStrength,
            ("Altar of Long Breath", "긴 숨의 제단"), ("Breathe in. Whoever can still do that is ahead.", "숨을 들이쉬세요. 그게 되는 쪽이 이기는 겁니다."));
        Add("riceBowl", ("Bowl of rice", "밥 한 그릇"), TEAM_DEF, Balance.AltarStrength,
            ("Altar of Full Bellies", "든든한 제단"), ("A full guest hits less hard.", "배부른 손님은 덜 아프게 때립니다."));
        Add("redThread", ("Red thread", "붉은 실"), TEAM_CRIT_DMG, Balance.AltarPoints,
            ("Altar of Tight Knots", "단단한 매듭의 제단"), ("Ties a blow to the place where it hurts.", "아픈 데와 칼끝을 이어 줍니다."));
        // The one altar on AltarChance, so its growth can be tuned without touching the others.
        Add("mirror", ("Bronze mirror", "청동 거울"), TEAM_CRIT_RATE, Balance.AltarChance,
            ("Altar of Second Looks", "다시 보는 제단"), ("Shows the gap in the armour. Also your hair.", "갑옷의 틈을 비춰 줍니다. 머리 모양도요."));
        Add("coinString", ("String of coins", "엽전 꾸러미"), B_MORE_SOUL, Balance.AltarStrength,
            ("Altar of the Ferryman", "뱃사공의 제단"), ("He waves more souls across if you pay their fare.", "뱃삯을 대신 내면 영혼을 더 건네줍니다."));
        Add("comb", ("Wooden comb", "얼레빗"), H_LV_COST_DOWN, Balance.AltarPoints,
            ("Altar of Patience", "참을성의 제단"), ("Untangles a hunter's bill.", "사냥꾼의 외상 장부를 가지런히 빗어 줍니다."));
        Add("paperHorse", ("Paper horse", "종이말"), OFFLINE_SPEED, Balance.AltarPoints,
            ("Altar of Night Riders", "밤길의 제단"), ("Runs on while you sleep, and asks for no hay.", "주무시는 동안에도 달립니다. 여물도 안 먹고요."));
        Add("woodenGoose", ("Wooden goose", "나무 기러기"), MORE_ESSENCE, Balance.AltarPoints,
            ("Altar of Old Promises", "오랜 약속의 제단"), ("Geese come back every year. So do you.", "기러기는 해마다 돌아옵니다. 당신처럼요."));
        Add("wineJar", ("Jar of wine", "술동이"), FEVER_ATK_UP, Balance.AltarPoints,
            ("Altar of Red Cheeks", "붉은 뺨의 제단"), ("For courage. Purely for courage.", "용기를 내려는 겁니다. 다른 뜻은 없습니다."));
        // This altar and the next share AltarLevelsOff: changing it moves both the enemies' levels
        // and the skipping of stages.
        Add("driedFish", ("Dried pollack", "북어"), E_LV_DOWN, Balance.AltarLevelsOff,
            ("Altar of Idle Guards", "한가한 문지기의 제단"), ("The guards chew, and forget to train.", "문지기들이 북어를 뜯느라 훈련을 잊습니다."));
        Add("paperFlower", ("Paper flower", "종이꽃"), STAGE_SKIP, Balance.AltarLevelsOff,
            ("Altar of the Side Gate", "샛문의 제단"), ("Where flowers lie, a door was left open.", "꽃이 놓인 곳에는 문이 하나 열려 있습니다."));
    }
}
