using Engine;

namespace Bake.Sounds;

/// <summary>Names of notes: "A4" is 440 Hz, "F#4" and "Bb3" lie between two letters.</summary>
internal static class Pitches
{
    private static readonly int[] Steps = [9, 11, 0, 2, 4, 5, 7];

    public static bool TryRead(string name, out double pitch)
    {
        pitch = 0;
        if (name.Length < 2 || name[0] is < 'A' or > 'G' || !char.IsAsciiDigit(name[^1]))
            return false;

        var step = Steps[name[0] - 'A'];
        foreach (var sign in name[1..^1])
        {
            if (sign is not ('#' or 'b'))
                return false;

            step += sign == '#' ? 1 : -1;
        }

        pitch = Shift(440, step - 9 + 12 * (name[^1] - '4'));
        return true;
    }

    /// <summary>Raises a pitch by semitones.</summary>
    public static double Shift(double pitch, double halftones) => pitch * Math.Pow(2, halftones / 12);

    /// <summary>Reads a note's name or a number of Hz.</summary>
    public static double Of(PlacedJson value)
    {
        if (value.IsNumber)
            return value.AsNumber() is > 15 and < 20000 and var pitch ? pitch : throw value.Mistake("a pitch lies between 15 and 20000 Hz");

        return TryRead(value.AsText(), out var named) ? named : throw value.Mistake($"'{value.AsText()}' is no note; write A4, F#4 or Bb3");
    }
}
