/*
 * Flattens a TableBook into a list of Spots, one for each leaf value. Through starts at the public
 * fields of each set; Visit and VisitRecord then call each other down through maps, lists and
 * records and add to one shared list. A Place is an immutable value, so each step down makes its
 * own path and siblings don't disturb one another.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using LanternMarch.Tables;

namespace LanternMarch.Content.Checks;

/// <summary>A value in a table: the record and the field that hold it, and where it leads, if it leads anywhere.</summary>
sealed record Spot(TableWalk.Place Place, object Record, string Field, object? Value, ReferenceAttribute? LeadsTo)
{
    public Fault Wrong(string what) => new(Place.Table, Place.Row, $"{Place.Path} {what}");
}

/// <summary>Finds every value in the tables, however deep it lies.</summary>
sealed class TableWalk
{
    readonly Dictionary<Type, FieldInfo[]> fields = [];
    readonly List<Spot> spots = [];

    public static List<Spot> Through(TableBook book)
    {
        var walk = new TableWalk();
        // The field "data" starts with an empty path so that its first key or index becomes the
        // row; any other field starts with its name and leaves the row empty.
        foreach (var (table, set) in book.Sets)
            foreach (var field in walk.FieldsOf(set.GetType()))
                walk.Visit(new(table, "", field.Name == "data" ? "" : field.Name), set, field, field.GetValue(set));
        return walk.spots;
    }

    void Visit(Place place, object record, FieldInfo field, object? value)
    {
        // Record and field stay the same through maps and lists, so an element takes the
        // ReferenceAttribute of the field that holds its collection. Null, strings and structs end
        // as leaves; an empty collection leaves no spot.
        switch (value)
        {
            case IDictionary map:
                foreach (DictionaryEntry entry in map) Visit(place.Under(entry.Key), record, field, entry.Value);
                break;
            case IList list:
                for (var i = 0; i < list.Count; i++) Visit(place.At(i), record, field, list[i]);
                break;
            case not (null or string) when value.GetType() is { IsClass: true } type && type.Assembly == typeof(DataBase).Assembly:
                VisitRecord(place, value, type);
                break;
            default:
                spots.Add(new(place, record, field.Name, value, field.GetCustomAttribute<ReferenceAttribute>()));
                break;
        }
    }

    void VisitRecord(Place place, object record, Type type)
    {
        foreach (var field in FieldsOf(type)) Visit(place.Field(field.Name), record, field, field.GetValue(record));
        // These ids come on top of the fields visited above and bring their own target instead of
        // an attribute's.
        if (record is IHasReferences more)
            foreach (var (field, leadsTo, id) in more.References) spots.Add(new(place.Field(field), record, field, id, leadsTo));
    }

    FieldInfo[] FieldsOf(Type type)
    {
        if (!fields.TryGetValue(type, out var found))
            fields.Add(type, found = type.GetFields(BindingFlags.Instance | BindingFlags.Public));
        return found;
    }

    /// <summary>The way to a value: the first key on it is the row's.</summary>
    public readonly record struct Place(TableKind Table, string Row, string Path)
    {
        /// <summary>
        /// Under "data", the key a, the field list and index 2 give the row "a" and the path
        /// list[2].
        /// </summary>
        public Place Under(object key) => Row == "" && Path == ""
            ? this with { Row = string.Create(CultureInfo.InvariantCulture, $"\"{key}\"") }
            : Field($"{key}");

        public Place At(int i) => Row == "" && Path == "" ? this with { Row = $"[{i}]" } : this with { Path = $"{Path}[{i}]" };
        public Place Field(string name) => this with { Path = Path == "" ? name : $"{Path}.{name}" };
    }
}
