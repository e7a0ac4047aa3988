/*
 * Searches an assembly by reflection for static fields through which one game could change
 * another. FindFaults picks the fields, ValueOf reads what each readonly one holds, and FindFault
 * walks down through that object's own fields, leaving the contents of immutable collections to
 * FindFaultOfItems. The first fault met ends the walk and comes back up as text, while null means
 * that none was found. Reading a field runs the static initializer of its type, so a search also
 * executes code of the assembly.
 */
using System.CodeDom.Compiler;
using System.Collections;
using System.Collections.Immutable;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace LanternMarch.Testing;

/// <summary>
/// What changes while a game runs hangs on its world, or games in one process would disturb each other. So a static field
/// must be readonly, and what it holds must be unable to change, all the way down.
/// </summary>
static class StaticFields
{
    internal const string Remedy = "Hang these on the world with WorldLocal<T>, or make them unchangeable:\n";

    const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    const BindingFlags Instances = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Nothing is examined until the result is enumerated. A readonly int[] Sizes in a type Shop
    /// gives "Shop.Sizes" with the reason about arrays; an auto property is reported by its own
    /// name, cut out of its backing field's.
    /// </summary>
    internal static IEnumerable<(string Field, string Reason)> FindFaults(Assembly assembly) =>
        from type in assembly.GetTypes()
        where !type.IsDefined(typeof(CompilerGeneratedAttribute), false) && !type.IsDefined(typeof(GeneratedCodeAttribute), false)
        from field in type.GetFields(Statics)
        where !field.IsLiteral
        let fault = field.IsInitOnly ? FindFault(field.FieldType, ValueOf(field), []) : "it can be assigned"
        where fault != null
        select ($"{type.Name}.{field.Name.Replace("<", "").Replace(">k__BackingField", "")}", fault);

    static object? ValueOf(FieldInfo field)
    {
        var type = field.DeclaringType!;
        if (!type.ContainsGenericParameters) return field.GetValue(null);
        try
        {
            // An open generic type has no static values to read, so float stands for each
            // parameter. Where a constraint refuses float, the ArgumentException leads to null,
            // and the declared type has to answer.
            var closed = type.MakeGenericType([.. type.GetGenericArguments().Select(_ => typeof(float))]);
            return closed.GetField(field.Name, Statics)!.GetValue(null);
        }
        catch (ArgumentException) { return null; }
    }

    /// <summary>Why a value can change; null if it can't. Without a value, its declared type must answer.</summary>
    internal static string? FindFault(Type declared, object? value, ImmutableHashSet<Type> above)
    {
        var type = value?.GetType() ?? declared;
        // A type already met on the way down counts as faultless here, which ends the walk through
        // types that refer to themselves.
        if (IsPlain(type) || above.Contains(type)) return null;
        above = above.Add(type);
        // Captured variables are assignable fields of the delegate's target, so a lambda that
        // captures one is reported.
        if (value is Delegate call) return call.Target == null ? null : FindFault(call.Target.GetType(), call.Target, above);
        if (type.IsArray) return "an array's items can be written; use an ImmutableArray";
        if (type.Namespace is "System.Collections.Frozen" or "System.Collections.Immutable") return FindFaultOfItems(value, above);
        if (value == null && !type.IsSealed) return $"{type.Name} may be anything";
        // Private fields of base types show up only when each base is asked itself. Assignable
        // fields of a struct pass, since a readonly field protects the copy in it, but what they
        // hold is still examined.
        for (var part = type; part != null && part != typeof(object); part = part.BaseType)
            foreach (var field in part.GetFields(Instances))
                if (!field.IsInitOnly && !type.IsValueType) return $"{type.Name}.{field.Name} can be assigned";
                else if (FindFault(field.FieldType, value == null ? null : field.GetValue(value), above) is { } fault) return fault;
        return null;
    }

    /// <summary>
    /// A dictionary yields pairs, whose key and value are then examined as fields of a struct.
    /// Without a collection there are no items and so no fault.
    /// </summary>
    static string? FindFaultOfItems(object? collection, ImmutableHashSet<Type> above) =>
        (collection as IEnumerable ?? Array.Empty<object>()).Cast<object>()
            .Select(item => FindFault(item.GetType(), item, above)).FirstOrDefault(fault => fault != null);

    // Options for JSON can't change any more once they were used.
    static bool IsPlain(Type type) =>
        type.IsPrimitive || type.IsEnum || type.IsPointer || type == typeof(string) || type == typeof(decimal) ||
        type == typeof(DateTime) || typeof(MemberInfo).IsAssignableFrom(type) || typeof(JsonTypeInfo).IsAssignableFrom(type) ||
        type == typeof(JsonSerializerOptions) || type.IsGenericType && type.GetGenericTypeDefinition() == typeof(WorldLocal<>);
}
