/*
 * Measures how often fighters' faces are covered by others. Look is called once a frame and adds
 * each fighter in view to running sums, and ToString turns these into shares.
 */
using System.Numerics;
using LanternMarch.Tables;

namespace LanternMarch.Gallery;

/// <summary>Counts, frame by frame, how many fighters show their faces: the measure for places, reaches and sizes.</summary>
sealed class Crowding
{
    const float HalfScreen = 7, HalfWidth = 0.45f, Height = 1.5f, Face = 1.15f;

    int seen, free, huntersSeen, huntersFree, most;

    internal void Look(Bout bout)
    {
        var middle = Camera.Main!.Object.Position.X;
        var shown = bout.Fighters.Where(f => f is { Lives: true, Fights: true } && MathF.Abs(f.X - middle) < HalfScreen).ToList();
        // Frames with only one side in view don't count.
        if (!shown.Exists(f => f.IsFoe) || !shown.Exists(f => !f.IsFoe)) return;
        most = Math.Max(most, shown.Count);
        for (var i = 0; i < shown.Count; i++)
        {
            var fighter = shown[i];
            // Only those drawn in front can hide a face. At equal Order the later in the list
            // counts as in front, so of two fighters just one can hide the other.
            var isFree = !shown.Where((other, j) => (other.Order, j).CompareTo((fighter.Order, i)) > 0 && Hides(other, fighter)).Any();
            seen++;
            if (isFree) free++;
            if (fighter.IsFoe) continue;
            huntersSeen++;
            if (isFree) huntersFree++;
        }
    }

    static bool Hides(Fighter near, Fighter far)
    {
        // The face's place in the near fighter's own measure. At scale 1, a face 0.3 aside is
        // hidden if its feet are 0.2 higher (1.35), but free at 0.4 (1.55).
        var way = (far.Feet + new Vector2(0, Face * far.Scale) - near.Feet) / near.Scale;
        return MathF.Abs(way.X) < HalfWidth && way.Y is > 0 and < Height;
    }

    /// <summary>
    /// The casts keep the fractions: 3 of 4 gives 75 percent, not 0.
    /// </summary>
    public override string ToString() =>
        $"faces free: {(float)free / seen:P0}, of the hunters' {(float)huntersFree / huntersSeen:P0}; up to {most} fighters in view";
}
