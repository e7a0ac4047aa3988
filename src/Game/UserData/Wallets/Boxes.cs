namespace LanternMarch.UserData;

/// <summary>The item boxes that are still closed.</summary>
public class Boxes : DicIntUD
{
    public void Remove(string itemID, int count)
    {
        if (SubVal(itemID, count) < 1)
            Remove(itemID);
    }
}
