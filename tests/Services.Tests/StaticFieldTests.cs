using System.CodeDom.Compiler;
using System.Collections;
using System.Collections.Frozen;
using System.Collections.Immutable;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace LanternMarch.Services.Tests;

/// <summary>
/// What changes while a game runs hangs on its world, or games in one process would disturb each other. So a static field
/// must be readonly, and what it holds must be unable to change, all the way down.
/// </summary>
public class StaticFieldTests
{
    const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    const BindingFlags Instances = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>What may change, and why.</summary>
    static readonly FrozenDictionary<string, string> exceptions = new Dictionary<string, string>
    {
        ["World.current"] = "the way from a thread to its world",
        ["WorldSlots.taken"] = "numbers the places on all worlds",
        ["Journal.flowing"] = "the way from a task to its game's log",
        ["ContentFolder.Nearest"] = "pictures are read once and are the same for every game",
        ["FontFile.files"] = "typefaces are read once and are the same for every game",
        ["TableMan.In"] = "tables are read once and are the same for every game",
        ["Registered.info"] = "the short way to one of these tables",
        ["TextFilterMan.made"] = "made from these tables alone",
        ["AppSettings.read"] = "what is fixed for a build, read once",
        ["FunctionTable.All"] = "the backend's functions, which keep nothing between calls",
        ["FunctionTable.Login"] = "one of them",
    }.ToFrozenDictionary();

    [Fact]
    public void No_static_field_can_change()
    {
        var faults =
            from assembly in new[] { typeof(World).Assembly, typeof(GTimer).Assembly, typeof(EmbeddedBackend).Assembly }
            from type in assembly.GetTypes()
            where !type.IsDefined(typeof(CompilerGeneratedAttribute), false) && !type.IsDefined(typeof(GeneratedCodeAttribute), false)
            from field in type.GetFields(Statics)
            let name = $"{type.Name}.{field.Name.Replace("<", "").Replace(">k__BackingField", "")}"
            where !field.IsLiteral && !exceptions.ContainsKey(name)
            let fault = field.IsInitOnly ? FindFault(field.FieldType, ValueOf(field), []) : "it can be assigned"
            where fault != null
            select $"{name}: {fault}";
        Assert.True(!faults.Any(), "Hang these on the world with WorldLocal<T>, or make them unchangeable:\n" + string.Join("\n", faults));
    }

    [Theory]
    [InlineData(nameof(Samples.Assignable), false)]
    [InlineData(nameof(Samples.List), false)]
    [InlineData(nameof(Samples.ListInDisguise), false)]
    [InlineData(nameof(Samples.Array), false)]
    [InlineData(nameof(Samples.Counter), false)]
    [InlineData(nameof(Samples.CountingCall), false)]
    [InlineData(nameof(Samples.FrozenCounters), false)]
    [InlineData(nameof(Samples.Frozen), true)]
    [InlineData(nameof(Samples.Texts), true)]
    [InlineData(nameof(Samples.Amount), true)]
    [InlineData(nameof(Samples.Call), true)]
    [InlineData(nameof(Samples.Local), true)]
    public void The_rule_tells_what_can_change(string name, bool passes)
    {
        var field = typeof(Samples).GetField(name)!;
        Assert.Equal(passes, field.IsInitOnly && FindFault(field.FieldType, field.GetValue(null), []) == null);
    }

    static object? ValueOf(FieldInfo field)
    {
        var type = field.DeclaringType!;
        if (!type.ContainsGenericParameters) return field.GetValue(null);
        try
        {
            var closed = type.MakeGenericType([.. type.GetGenericArguments().Select(_ => typeof(float))]);
            return closed.GetField(field.Name, Statics)!.GetValue(null);
        }
        catch (ArgumentException) { return null; }
    }

    /// <summary>Why a value can change; null if it can't. Without a value, its declared type must answer.</summary>
    static string? FindFault(Type declared, object? value, ImmutableHashSet<Type> above)
    {
        var type = value?.GetType() ?? declared;
        if (IsPlain(type) || above.Contains(type)) return null;
        above = above.Add(type);
        if (value is Delegate call) return call.Target == null ? null : FindFault(call.Target.GetType(), call.Target, above);
        if (type.IsArray) return "an array's items can be written; use an ImmutableArray";
        if (type.Namespace is "System.Collections.Frozen" or "System.Collections.Immutable") return FindFaultOfItems(value, above);
        if (value == null && !type.IsSealed) return $"{type.Name} may be anything";
        for (var part = type; part != null && part != typeof(object); part = part.BaseType)
            foreach (var field in part.GetFields(Instances))
                if (!field.IsInitOnly && !type.IsValueType) return $"{type.Name}.{field.Name} can be assigned";
                else if (FindFault(field.FieldType, value == null ? null : field.GetValue(value), above) is { } fault) return fault;
        return null;
    }

    static string? FindFaultOfItems(object? collection, ImmutableHashSet<Type> above) =>
        (collection as IEnumerable ?? Array.Empty<object>()).Cast<object>()
            .Select(item => FindFault(item.GetType(), item, above)).FirstOrDefault(fault => fault != null);

    // What says how to write JSON is locked by its first use.
    static bool IsPlain(Type type) =>
        type.IsPrimitive || type.IsEnum || type.IsPointer || type == typeof(string) || type == typeof(decimal) ||
        type == typeof(DateTime) || typeof(MemberInfo).IsAssignableFrom(type) || typeof(JsonTypeInfo).IsAssignableFrom(type) ||
        type == typeof(JsonSerializerOptions) || type.IsGenericType && type.GetGenericTypeDefinition() == typeof(WorldLocal<>);

    static class Samples
    {
        public static int Assignable = 1;
        public static readonly List<int> List = [1];
        public static readonly IReadOnlyList<int> ListInDisguise = new List<int> { 1 };
        public static readonly int[] Array = [1];
        public static readonly Count Counter = new();
        public static readonly Action CountingCall = new Count().Up;
        public static readonly ImmutableArray<Count> FrozenCounters = [new()];
        public static readonly FrozenSet<int> Frozen = new[] { 1 }.ToFrozenSet();
        public static readonly ImmutableArray<string> Texts = ["a"];
        public static readonly BigNum Amount = 1;
        public static readonly Func<int, int> Call = static i => i + 1;
        public static readonly WorldLocal<int> Local = new();
    }

    sealed class Count
    {
        int count;
        public void Up() => count++;
    }
}
