namespace LanternMarch.Content;

/// <summary>Who a hunter is, told in both languages.</summary>
sealed record HunterProfile(Words Name, Words Title, Words Character, Words Skills, Words Place, Words Story, Words Blaze);

static class HunterProfiles
{
    static readonly Words front = ("At the front", "맨 앞줄"), middle = ("Wherever there is a gap", "빈틈이 있는 곳"), back = ("At the back", "뒷줄");

    public static readonly IReadOnlyDictionary<string, HunterProfile> All = new Dictionary<string, HunterProfile>
    {
        ["bringer"] = new(
            Name: ("Lantern Bearer", "등불지기"),
            Title: ("Keeper of the Last Ember", "마지막 불씨의 주인"),
            Character: ("Closes her eyes, finds the way.", "눈을 감으면 길이 보입니다."),
            Skills: ("Gathers souls and opens boxes. Does not fight. Nobody has asked her twice.",
                "영혼을 모으고 상자를 엽니다. 싸우지는 않습니다. 두 번 권한 사람도 없습니다."),
            Place: ("Behind everyone, with the light", "모두의 뒤, 등불 곁"),
            Story: ("The night every lantern went out, she had one ember left and no reason to stay. She has been walking down since. People keep joining the light. She never asked them to, and she counts them twice at every rest.",
                "등불이 모두 꺼진 밤, 남은 것은 불씨 하나뿐이었습니다. 그길로 아래를 향해 걸었습니다. 따라오라고 한 적은 없는데 자꾸 식구가 늘어납니다. 쉴 때마다 꼭 두 번씩 머릿수를 셉니다."),
            Blaze: ("A little brighter, everyone.", "모두, 조금만 더 환하게.")),

        ["darkKnight"] = new(
            Name: ("Dark Knight", "암흑기사"),
            Title: ("Sworn to Somebody", "누군가의 기사"),
            Character: ("Keeps his word. Has mislaid whom he gave it to.", "약속은 지킵니다. 누구와 했는지를 잊었을 뿐입니다."),
            Skills: ("Sweeps the front clear, then brings the whole sword down and sends one foe travelling.",
                "앞줄을 통째로 쓸어 낸 뒤, 대검을 내리쳐 하나를 멀리 보냅니다."),
            Place: front,
            Story: ("He swore an oath to a king nobody remembers, himself included. The oath still holds. He polishes the armour every evening, in case the king should come by and be particular.",
                "아무도 기억하지 못하는 왕에게 맹세했습니다. 본인도 기억하지 못합니다. 그래도 맹세는 맹세라, 혹시 왕이 지나가다 트집을 잡을까 봐 저녁마다 갑옷을 닦습니다."),
            Blaze: ("For the king. Whoever he was.", "왕을 위하여. 누구셨든 간에.")),

        ["assassin"] = new(
            Name: ("Assassin", "그림자 자객"),
            Title: ("The Closing Door", "닫히는 문"),
            Character: ("Leaves before the door closes.", "문이 닫히기 전에 이미 없습니다."),
            Skills: ("Visits whoever hides furthest back, and is home before they fall. Then three cuts, all in front.",
                "가장 뒤에 숨은 적에게 다녀옵니다. 쓰러지는 소리는 돌아와서 듣습니다. 그다음은 눈앞에 세 번."),
            Place: middle,
            Story: ("She was paid to make one person disappear and chose herself. Business has been quiet since. She joined the procession because nobody looks at who walks beside a lantern.",
                "한 사람을 사라지게 해 달라는 의뢰를 받고 자기 자신을 골랐습니다. 그 뒤로 일이 한가합니다. 등불 옆에 누가 걷는지는 아무도 보지 않으니 행렬에 들었습니다."),
            Blaze: ("You saw nothing.", "넌 아무것도 못 본 거야.")),

        ["rakshasa"] = new(
            Name: ("Rakshasa", "나찰"),
            Title: ("Last at the Table", "밥상의 끝자리"),
            Character: ("Eats last, because he eats everything.", "혼자 다 먹어 치워서 맨 나중에 먹습니다."),
            Skills: ("Leaps at the nearest foe with both claws. Or braces, takes it all in, and hands it back.",
                "가까운 적에게 뛰어들어 두 발톱을 박습니다. 아니면 버티고 받아 낸 만큼 돌려줍니다."),
            Place: front,
            Story: ("He guarded a gate in the third hell for nine hundred years and was never once relieved for supper. One evening he smelled somebody's soup and simply walked after it. The soup was the lantern bearer's. There is none left.",
                "셋째 지옥의 문을 구백 년 지켰는데 저녁 교대가 한 번도 없었습니다. 어느 날 국 냄새를 따라 그냥 걸어 나왔습니다. 등불지기의 국이었습니다. 이제 없습니다."),
            Blaze: ("Kitchen's open.", "차려 놓은 건 먹어야지.")),

        ["exorcist"] = new(
            Name: ("Exorcist", "퇴마사"),
            Title: ("Mostly Ordained", "반쯤 스님"),
            Character: ("Writes his own talismans, misspells half.", "부적을 손수 씁니다. 절반은 틀립니다."),
            Skills: ("One talisman burns the ground clean. The other makes foes weak and rather sorry.",
                "한 장은 땅을 태워 맑히고, 한 장은 적을 약하게, 조금은 미안하게 만듭니다."),
            Place: back,
            Story: ("The temple asked him to leave after a talisman for rain produced an aunt. He has since learnt that ghosts cannot spell either. It is confidence that sends them home.",
                "비를 부르는 부적에서 이모님이 나오신 뒤로 절에서 나왔습니다. 다행히 귀신도 맞춤법은 모릅니다. 돌려보내는 건 획이 아니라 자신감입니다."),
            Blaze: ("This one I spelled correctly.", "이번 건 맞게 썼습니다.")),

        ["voodooDoctor"] = new(
            Name: ("Mask Shaman", "탈 주술사"),
            Title: ("The One Underneath", "탈 밑의 사람"),
            Character: ("The mask talks, he translates.", "말은 탈이 하고, 본인은 옮기기만 합니다."),
            Skills: ("Asks a few skeletons to get up and help. Buries small skulls that object to being stepped on.",
                "해골 몇에게 일어나 도와 달라고 부탁합니다. 밟히기 싫어하는 작은 해골도 묻어 둡니다."),
            Place: back,
            Story: ("He bought the mask cheaply at a night market. It has opinions. The villagers came for the mask, paid the mask and thanked the mask. He held the door. It suits him.",
                "야시장에서 싸게 산 탈인데 주관이 뚜렷합니다. 마을 사람들은 탈을 찾아와 탈에게 복채를 내고 탈에게 절했습니다. 본인은 문만 열어 드렸습니다. 적성에 맞습니다."),
            Blaze: ("It says: louder.", "더 크게, 라고 하십니다.")),

        ["demonHunter"] = new(
            Name: ("Demon Hunter", "악마 사냥꾼"),
            Title: ("Two Bolts, One Regret", "화살 둘, 후회 하나"),
            Character: ("One eye for aim, one for regret.", "한 눈은 겨누고, 한 눈은 후회합니다."),
            Skills: ("Marks the best-armoured foe and stuns it with a bolt. Then shoots a whole row, both hands in turn.",
                "가장 단단한 적을 점찍어 한 발로 기절시킵니다. 그러고는 두 손으로 번갈아 한 줄을 꿰뚫습니다."),
            Place: back,
            Story: ("She has a list of names. Most are crossed out, one she keeps rewriting. On some evenings she asks the lantern bearer whether a soul can be returned. The answer is always: let us walk a little further.",
                "명단이 하나 있습니다. 거의 다 지웠는데 한 이름만 자꾸 다시 씁니다. 어떤 저녁엔 등불지기에게 영혼도 돌려줄 수 있느냐고 묻습니다. 대답은 늘 같습니다. 조금만 더 걸어 봐요."),
            Blaze: ("I count to two. You won't.", "난 둘까지 세. 넌 하나까지.")),

        ["witch"] = new(
            Name: ("Witch", "마녀"),
            Title: ("Chance of Thunder", "곳에 따라 천둥"),
            Character: ("Weather follows her like a dog.", "날씨가 강아지처럼 따라다닙니다."),
            Skills: ("Drops lightning three times on the same spot, whatever people say. Then lets the cloud choose.",
                "번개는 같은 곳에 두 번 안 친다지만, 세 번 칩니다. 그다음은 구름 마음대로."),
            Place: back,
            Story: ("As a child she brought a small cloud home. It grew. It has ruined four weddings and one drought, and it sulks when left outside. She came down here because nobody minds the weather in hell.",
                "어릴 때 작은 구름을 주워 왔는데 자랐습니다. 잔치 넷과 가뭄 하나를 망쳤고, 밖에 두면 삐칩니다. 지옥에선 아무도 날씨 탓을 하지 않아서 내려왔습니다."),
            Blaze: ("Good cloud.", "옳지, 착하다.")),

        ["gumiho"] = new(
            Name: ("Nine-Tailed Fox", "구미호"),
            Title: ("Eight Lives Later", "여덟 번을 살고"),
            Character: ("Nine lives' worth of patience, eight used.", "아홉 생의 참을성 중 여덟을 썼습니다."),
            Skills: ("Lets jade beads rain from somewhere above. One orb she throws herself, and it does not stay small.",
                "어딘가 높은 데서 옥구슬을 비처럼 내립니다. 하나는 직접 던지는데, 작게 끝나지 않습니다."),
            Place: back,
            Story: ("She waited a thousand years to become human, and then met some. She is thinking it over. The procession keeps odd hours, asks no questions and shares its chestnuts, which is more than humans ever did.",
                "사람이 되려고 천 년을 기다렸는데, 막상 사람을 만나 보고는 생각 중입니다. 이 행렬은 묻지도 않고 군밤도 나눠 줍니다. 사람보다 낫습니다."),
            Blaze: ("That was the last of my patience.", "참을성, 방금 다 썼어요.")),

        ["barbarian"] = new(
            Name: ("Barbarian", "야만용사"),
            Title: ("Uncle of Forty", "마흔 조카의 삼촌"),
            Character: ("His war cry is a lullaby, loudly.", "함성은 자장가입니다. 크게 부를 뿐입니다."),
            Skills: ("Sings, and cannot stop swinging while it lasts. Or calls everyone over and takes what they bring.",
                "노래가 끝날 때까지 도끼를 멈추지 못합니다. 아니면 모두 이리 오라 하고 다 받아 냅니다."),
            Place: front,
            Story: ("He raised forty nieces and nephews on one axe and one song. They are asleep now, all forty, and somebody has put out their night light. He would like a word with that somebody.",
                "도끼 하나와 노래 하나로 조카 마흔을 키웠습니다. 지금 마흔이 다 잠들었는데 누가 머리맡 등을 꺼 버렸습니다. 그 누구와 할 이야기가 있습니다."),
            Blaze: ("HUSH, LITTLE ONE.", "자장, 자장, 우리 아가.")),

        ["inquisitor"] = new(
            Name: ("Inquisitor", "심문관"),
            Title: ("One More Question", "하나만 더 묻겠습니다"),
            Character: ("Has questions. The mace has answers.", "질문은 본인이, 대답은 철퇴가 합니다."),
            Skills: ("Reads out the charges, and every foe feels smaller. Then the mace closes the case for a while.",
                "죄목을 읽어 내리면 모두 작아집니다. 그러고는 철퇴가 잠시 사건을 덮습니다."),
            Place: front,
            Story: ("She came to ask who put out the lanterns. The first hell sent her to the second, the second to the third, each with a stamped form. She has all the forms. She is not angry. She is thorough.",
                "누가 등불을 껐는지 물으러 왔습니다. 첫째 지옥은 둘째로, 둘째는 셋째로 보내며 도장을 찍어 줬습니다. 서류는 전부 모아 뒀습니다. 화난 건 아닙니다. 꼼꼼할 뿐입니다."),
            Blaze: ("Let the record show it was bright.", "환했다고 기록해 주십시오.")),

        ["ronin"] = new(
            Name: ("Ronin", "떠돌이 무사"),
            Title: ("Nobody's Man", "누구의 사람도 아닌"),
            Character: ("Serves no one, walks with everyone.", "아무도 섬기지 않고 누구와도 걷습니다."),
            Skills: ("Draws once, and a dragon leaves the sheath. Or draws five times, before the first is heard.",
                "한 번 뽑으면 칼집에서 용이 나갑니다. 아니면 첫 칼 소리가 나기도 전에 다섯 번 뽑습니다."),
            Place: back,
            Story: ("His last master dismissed him for being late. He had stopped to help a snail across the road. He has thought about it often, and would do it again, more slowly.",
                "마지막 주인은 늦었다는 이유로 그를 내보냈습니다. 길 건너는 달팽이를 돕던 중이었습니다. 가끔 생각해 봅니다. 다시 해도 도울 겁니다. 더 천천히."),
            Blaze: ("No hurry.", "급할 것 없소.")),

        ["fallenAngel"] = new(
            Name: ("Fallen Angel", "타락천사"),
            Title: ("A Poor Landing", "착지가 서툰 이"),
            Character: ("Fell on purpose.", "일부러 떨어졌습니다."),
            Skills: ("Lends one friend the rest of her halo. Throws a spear of dawn at whoever stands nearest.",
                "남은 후광을 벗 하나에게 빌려줍니다. 가장 가까운 이에게는 새벽을 창으로 던집니다."),
            Place: back,
            Story: ("The view from above was excellent and nobody could hear her. So she folded her wings and stepped off. The landing was poor. The company, she says, is worth the knees.",
                "위에서 보는 경치는 훌륭했지만 아무리 불러도 아래까지는 들리지 않았습니다. 날개를 접고 한 발 내디뎠습니다. 착지는 엉망이었습니다. 그래도 무릎값은 하는 일행이랍니다."),
            Blaze: ("Mind your eyes.", "눈 조심하세요.")),
    };
}
