/*
 * Keeps static state out of the game's assemblies, since several games may run in one process and
 * must not touch each other through a shared field. The first test lets StaticFields search three
 * assemblies and reports what it finds, except for the fields listed here with a reason. The
 * second test checks the rule itself on small samples, so that a rule that lets too much or too
 * little through is noticed.
 */
using System.Collections.Frozen;
using System.Collections.Immutable;

namespace LanternMarch.Services.Tests;

public class StaticFieldTests
{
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

    /// <summary>
    /// The keys of the exceptions have the form Type.field and must match fault.Field exactly, so a
    /// renamed field shows up here until its key is renamed too.
    /// </summary>
    [Fact]
    public void No_static_field_can_change()
    {
        var faults =
            from assembly in new[] { typeof(World).Assembly, typeof(GTimer).Assembly, typeof(EmbeddedBackend).Assembly }
            from fault in StaticFields.FindFaults(assembly)
            where !exceptions.ContainsKey(fault.Field)
            select $"{fault.Field}: {fault.Reason}";
        // The message lists all faults at once, each with its reason, after the general advice on
        // what to do about them.
        Assert.True(!faults.Any(), StaticFields.Remedy + string.Join("\n", faults));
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
        // Without flags, GetField finds public fields only, so each sample has to be public.
        var field = typeof(Samples).GetField(name)!;
        // A field passes if it is readonly and neither its type nor its present value can change.
        // Assignable already fails the first half, List only the second.
        Assert.Equal(passes, field.IsInitOnly && StaticFields.FindFault(field.FieldType, field.GetValue(null), []) == null);
    }

    static class Samples
    {
        public static int Assignable = 1;
        public static readonly List<int> List = [1];
        /// <summary>
        /// The declared type offers no way to change it, but the object behind it is a List, which
        /// is why the rule is given the value as well as the type.
        /// </summary>
        public static readonly IReadOnlyList<int> ListInDisguise = new List<int> { 1 };
        public static readonly int[] Array = [1];
        public static readonly Count Counter = new();
        /// <summary>
        /// The delegate holds a Count and changes it when called; Call below holds nothing that
        /// changes, and passes.
        /// </summary>
        public static readonly Action CountingCall = new Count().Up;
        /// <summary>
        /// The array is fixed, but its element can still count, so the rule has to look into the
        /// elements. Texts is the same kind of array and passes because strings can't change.
        /// </summary>
        public static readonly ImmutableArray<Count> FrozenCounters = [new()];
        public static readonly FrozenSet<int> Frozen = new[] { 1 }.ToFrozenSet();
        public static readonly ImmutableArray<string> Texts = ["a"];
        public static readonly BigNum Amount = 1;
        public static readonly Func<int, int> Call = static i => i + 1;
        /// <summary>
        /// Passes although its content may be set, because each world has its own.
        /// </summary>
        public static readonly WorldLocal<int> Local = new();
    }

    /// <summary>
    /// The smallest object that can change: a single private number, with no public field to betray
    /// it.
    /// </summary>
    sealed class Count
    {
        int count;
        public void Up() => count++;
    }
}
