namespace LanternMarch.Content.Sounds;

interface IInstrument
{
    /// <param name="onto">an empty wave, which grows as needed</param>
    void Play(IReadOnlyList<Note> notes, Wave onto, Dice dice);
}
