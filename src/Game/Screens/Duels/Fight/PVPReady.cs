/*
 * Carries the names and emblems of two duelling teams to the screen that presents them. SetData
 * turns the opening parameter into display data, looking up a large sprite for each emblem key,
 * and Refresh copies that data to the screen, the first team on the left and the other on the
 * right.
 */
using LanternMarch.UIData;
using LanternMarch.UIStage;

namespace LanternMarch.UIData
{
    /// <summary>The names and emblems of the two processions that are about to duel.</summary>
    public sealed class PvpReady : UIDataBase<PvpReady, PvpReady.Data>
    {
        public sealed record OpenData(string emblem, string teamName, string emblemOther, string teamNameOther);

        public sealed class Data : IUIData
        {
            public Sprite? emblem, emblemOther;
            public string teamName = "", teamNameOther = "";
        }

        public override void SetData(object? param)
        {
            // The parameter has to be an OpenData: another type throws at this cast, while null
            // passes it and fails when the first emblem is read.
            var teams = (OpenData)param!;
            (Db.emblem, Db.emblemOther) = (Tables.Emblem.GetLargeIcon(teams.emblem), Tables.Emblem.GetLargeIcon(teams.emblemOther));
            (Db.teamName, Db.teamNameOther) = (teams.teamName, teams.teamNameOther);
        }
    }
}

namespace LanternMarch
{
    /// <summary>Presents both processions before a duel.</summary>
    public sealed class PVPReady : ReadyScreen
    {
        public override void OnOpen(object? param)
        {
            base.OnOpen(param);
            Follow(PvpReady.In, Refresh, param);
        }

        void Refresh(PvpReady.Data data)
        {
            (imgLeft.Sprite, txtLeft.Text) = (data.emblem, data.teamName);
            (imgRight.Sprite, txtRight.Text) = (data.emblemOther, data.teamNameOther);
        }
    }
}
