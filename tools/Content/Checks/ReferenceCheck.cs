/*
 * Walks the table sets by reflection and collects a fault for each reference that is empty without
 * leave or leads nowhere. Run starts a Visit for each public field of a set; Visit descends
 * through maps, lists and records until a field has a ReferenceAttribute, whose value goes to
 * FollowAll and Follow. Place travels along by value and records the way, so that a fault can name
 * row and field. The fault list and the field cache are shared by one run.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using LanternMarch.Tables;

namespace LanternMarch.Content.Checks;

/// <summary>Follows every field that says where it leads.</summary>
sealed class ReferenceCheck(WrittenTables tables, DrawnPictures pictures)
{
    /// <summary>
    /// Keeps each type's fields, so that reflection asks for them once per run and not once per
    /// record.
    /// </summary>
    readonly Dictionary<Type, FieldInfo[]> fields = [];
    readonly List<Fault> faults = [];

    public static List<Fault> Run(WrittenTables tables, DrawnPictures pictures)
    {
        var check = new ReferenceCheck(tables, pictures);
        // The field "data" adds nothing to the path, so the first key or index below it becomes
        // the row.
        foreach (var (table, set) in tables.Book.Sets)
            foreach (var field in check.FieldsOf(set.GetType()))
                check.Visit(new Place(table, "", field.Name == "data" ? "" : field.Name), field, field.GetValue(set));
        return check.faults;
    }

    /// <summary>
    /// The attribute is tested first, so a marked field is followed and not walked into. Entries
    /// are visited without a field, since the attribute stands on the field that holds them.
    /// </summary>
    void Visit(Place place, FieldInfo? field, object? value)
    {
        if (field?.GetCustomAttribute<ReferenceAttribute>() is { } leadsTo) FollowAll(place, leadsTo, value);
        else if (value is IDictionary map)
            foreach (DictionaryEntry entry in map) Visit(place.Under(entry.Key), null, entry.Value);
        else if (value is IList list)
            for (var i = 0; i < list.Count; i++) Visit(place.At(i), null, list[i]);
        else if (value?.GetType() is { IsClass: true } type && type.Assembly == typeof(DataBase).Assembly)
            VisitRecord(place, value, type);
    }

    void VisitRecord(Place place, object record, Type type)
    {
        foreach (var field in FieldsOf(type)) Visit(place.Field(field.Name), field, field.GetValue(record));
        // For references that a record works out itself and no attribute on a field can tell.
        if (record is IHasReferences more)
            foreach (var (field, leadsTo, id) in more.References) Follow(place.Field(field), leadsTo, id);
    }

    void FollowAll(Place place, ReferenceAttribute leadsTo, object? value)
    {
        // A string is also an IEnumerable and would be followed letter by letter. Null goes to
        // Follow as one empty value, while an empty list yields no fault.
        if (value is not (string or null) and IEnumerable list)
            foreach (var (i, item) in list.Cast<object>().Index()) Follow(place.At(i), leadsTo, item);
        else Follow(place, leadsTo, value);
    }

    void Follow(Place place, ReferenceAttribute leadsTo, object? value)
    {
        var id = Convert.ToString(value, CultureInfo.InvariantCulture)!;
        // Null has become "" by now, and a numeric id of 0 has become "0"; both mean that nothing
        // is named.
        if (id is "" or "0" or nameof(STAT.NONE))
        {
            if (!leadsTo.Optional) faults.Add(place.Fault("is empty"));
        }
        else if (FindFault(leadsTo, id) is { } missing) faults.Add(place.Fault($"\"{id}\": {missing}"));
    }

    string? FindFault(ReferenceAttribute leadsTo, string id) => leadsTo switch
    {
        TextIdAttribute => FindMissingRow(TableKind.Lang, id),
        RowOfAttribute { Table: var table } => FindMissingRow(table, id),
        SpriteInAttribute { Atlas: var atlas } => pictures.HasSprite(atlas, id) ? null : $"the atlas {atlas} has no such sprite",
        _ => null,
    };

    /// <summary>
    /// A table without any keys is passed over, so ids that lead to it yield no fault.
    /// </summary>
    string? FindMissingRow(TableKind table, string id) =>
        tables.KeysOf(table) is { Count: > 0 } known && !known.Contains(id) ? $"the table {table} has no such row" : null;

    FieldInfo[] FieldsOf(Type type)
    {
        if (!fields.TryGetValue(type, out var found))
            fields.Add(type, found = type.GetFields(BindingFlags.Instance | BindingFlags.Public));
        return found;
    }

    /// <summary>The way to a value: the first key on it is the row's.</summary>
    readonly record struct Place(TableKind Table, string Row, string Path)
    {
        /// <summary>
        /// For key 5, field ids and index 2, Row becomes "5" in quotes and Path becomes ids[2].
        /// </summary>
        public Place Under(object key) => Row == "" && Path == ""
            ? this with { Row = string.Create(CultureInfo.InvariantCulture, $"\"{key}\"") }
            : Field($"{key}");

        public Place At(int i) => Row == "" && Path == "" ? this with { Row = $"[{i}]" } : this with { Path = $"{Path}[{i}]" };
        public Place Field(string name) => this with { Path = Path == "" ? name : $"{Path}.{name}" };
        public Fault Fault(string what) => new(Table, Row, $"{Path} {what}");
    }
}
