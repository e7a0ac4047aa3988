/*
 * Answers queries on "notices" with one mail made from a template, and all others with nothing.
 */
using System.Text.Json;
using LanternMarch.Network;
using LanternMarch.Tables;
using LanternMarch.UserData;

namespace LanternMarch.Services;

/// <summary>Tells every player once that the other processions are invented.</summary>
sealed class Notices(Lazy<Processions> processions) : IComputedDocuments
{
    public JsonElement? Get(string path) => null;

    public IEnumerable<KeyValuePair<string, JsonElement>> Find(string collection, Query query)
    {
        if (collection != "notices") return [];
        var notice = Mails.CreateFromTable(MsgTemplate.COMPANY).SetTag(Mail.Tag.notice);
        // Dated by the first day and keyed by the template, not by the moment of asking, so each
        // query gives the same entry.
        notice.sent = processions.Value.FirstDay;
        return [KeyValuePair.Create(MsgTemplate.COMPANY, PacketJson.ToElement(notice))];
    }
}
