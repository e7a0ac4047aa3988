namespace LanternMarch.Content.Sounds;

interface IInstrument
{
    void Play(IReadOnlyList<Note> notes, Wave onto, Dice dice);
}
