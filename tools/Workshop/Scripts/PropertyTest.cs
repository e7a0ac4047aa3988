namespace LanternMarch.Workshop;

/// <summary>A property and the field behind it.</summary>
sealed class PropertyTest : Component
{
    int data;

    public int Data { get => data; set => data = value; }

    protected override void Start()
    {
        Data = 10;
        Journal.Info($"a : {data}, Data : {Data}");
    }
}
