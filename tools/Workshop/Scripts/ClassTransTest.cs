/*
 * Shows how C# passes arguments, by changing a class, an array and a struct in SetData overloads
 * and logging the caller's values afterwards. Each public test sets its own values first, so the
 * tests can run in any order.
 */
using System.Runtime.InteropServices;

namespace LanternMarch.Workshop;

/// <summary>Logs what a called method can change: a class and an array, but not a struct.</summary>
sealed class ClassTransTest : Component
{
    /// <summary>
    /// Marshal.SizeOf throws for a class with automatic layout, which is the default. Laid out in
    /// sequence, the two ints give 8.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    public sealed class Data
    {
        public int a, b;
    }

    public struct Info
    {
        public int a, b;
    }

    readonly Data mydata = new();
    Info myInfo;
    int[] myArr = [];

    protected override void Start() => Journal.Info($"Class size : {Marshal.SizeOf<Data>()}");

    public void TestClass()
    {
        (mydata.a, mydata.b) = (10, 20);
        // The reference is copied, not the object, so 30 and 40 are logged.
        SetData(mydata);
        Journal.Info($"Class a : {mydata.a} b : {mydata.b}");
    }

    public void TestArr()
    {
        myArr = [1, 2, 3];
        // Filled in place: all three elements are logged as 10.
        SetData(myArr);
        for (var i = 0; i < myArr.Length; i++) Journal.Info($"Index : {i}  Value : {myArr[i]} ");
    }

    public void TestStruct()
    {
        (myInfo.a, myInfo.b) = (10, 20);
        // SetData changes its own copy, so 10 and 20 are logged.
        SetData(myInfo);
        Journal.Info($"Struct a : {myInfo.a} b : {myInfo.b}");
    }

    static void SetData(Data data) => (data.a, data.b) = (30, 40);
    static void SetData(int[] data) => Array.Fill(data, 10);
    static void SetData(Info data) => (data.a, data.b) = (30, 40);
}
