/*
 * Holds a list of slots, which Copy replaces with duplicates of another section's, and which Init
 * and SetEmptyData leave empty.
 */
namespace LanternMarch.UserData;

/// <summary>Teams that were sent to look for souls. The record has no such section.</summary>
public class Expedition : IUserData
{
    public sealed class Slot
    {
        public int presetNo, lv;
        public float startTime;

        public Slot()
        {
        }

        public Slot(Slot other) => (presetNo, lv, startTime) = (other.presetNo, other.lv, other.startTime);

        public void Init() => (presetNo, lv, startTime) = (0, 0, 0);
    }

    public readonly List<Slot> slots = [];

    public void Copy(IUserData data)
    {
        slots.Clear();
        // Slot is a mutable class, so each is duplicated; otherwise a change in one section would
        // show in the other.
        slots.AddRange(((Expedition)data).slots.Select(slot => new Slot(slot)));
    }

    public void Init() => SetEmptyData();
    public void SetStartData() { }
    public void SetEmptyData() => slots.Clear();
}
