namespace Bake.Sounds.Instruments;

/// <summary>Turns a note into sound.</summary>
internal abstract class Instrument
{
    /// <summary>All instruments by the names that recipes use.</summary>
    public static IReadOnlyDictionary<string, Instrument> All { get; } = new Dictionary<string, Instrument>
    {
        ["guqin"] = new PluckedString { Ring = 6, Brightness = 9, Dullness = 0.30, PluckedAt = 0.14, Body = [(98, 0.8), (185, 0.6), (330, 0.35)], Nail = 0.04, Damping = 3 },
        ["zheng"] = new PluckedString { Ring = 5, Brightness = 15, Dullness = 0.13, PluckedAt = 0.11, Body = [(170, 0.5), (290, 0.5), (620, 0.35)], Nail = 0.08, Damping = 2.5 },
        ["pipa"] = new PluckedString { Ring = 3, Brightness = 20, Dullness = 0.11, PluckedAt = 0.09, Body = [(410, 0.5), (790, 0.45), (1450, 0.3)], Nail = 0.11, Damping = 7 },
        ["bass"] = new PluckedString { Ring = 2.2, Brightness = 18, Dullness = 0.18, PluckedAt = 0.12, Body = [(160, 0.9), (330, 0.5), (620, 0.3)], Nail = 0.02, Damping = 9, IsGround = true },
        ["flute"] = new Flute { Colour = [1, 0.66, 0.52, 0.42, 0.36, 0.3, 0.26, 0.22, 0.18, 0.15, 0.12, 0.1, 0.08, 0.06], Breath = 0.035 },
        ["xiao"] = new Flute { Colour = [1, 0.24, 0.2, 0.07, 0.04], Breath = 0.05 },
        ["sheng"] = new Flute { Colour = [0.8, 0.5, 0.62, 0.4, 0.42, 0.3, 0.28, 0.22, 0.18, 0.15, 0.12, 0.1, 0.08, 0.06], Breath = 0.01 },
        ["erhu"] = new BowedString(),
        ["drum"] = new Drum { Pitch = 72, Ring = 0.75, Skin = 2.2 },
        ["tom"] = new Drum { Pitch = 150, Ring = 0.32, Skin = 1.6 },
        ["wood"] = new Bar { Pitch = 760, Ring = 0.17, Partials = [1, 1.46, 2.09, 2.95, 4.1], Click = 0.5 },
        ["clapper"] = new Bar { Pitch = 1250, Ring = 0.10, Partials = [1, 1.31, 1.83, 2.5, 3.3], Click = 1 },
        ["steel"] = new Bar { Pitch = 1900, Ring = 1.3, Partials = [1, 1.51, 2.32, 2.756, 3.61, 5.404, 6.9, 8.933], Click = 0.7 },
        ["bell"] = new Bar { Pitch = 620, Ring = 2.6, Partials = [0.5, 1, 1.19, 1.56, 2, 2.51, 2.66, 3.01, 4.1], Click = 0.15 },
        ["gong"] = new Gong { Pitch = 110, Ring = 3.2 },
        ["cymbal"] = new Gong { Pitch = 410, Ring = 0.9 },
        ["wind"] = new Wind(),
        ["burst"] = new Burst(),
        ["thump"] = new Thump(),
        ["crackle"] = new Crackle(),
    };

    /// <summary>Pitch in Hz of a stroke that names none.</summary>
    public virtual double UsualPitch => 440;

    /// <summary>Whether it rings on by itself after a stroke, whatever the length of the note.</summary>
    public virtual bool IsStruck => false;

    /// <summary>Whether it plays the ground under the harmony, and neither melody nor accompaniment.</summary>
    public bool IsGround { get; init; }

    /// <summary>Whether notes without a rest between them sound in one breath.</summary>
    public virtual bool BindsNotes => false;

    public abstract float[] Play(Note note, Random chance);

    protected static double Noise(Random chance) => chance.NextDouble() * 2 - 1;

    protected static float[] Silence(double seconds) => new float[(int)(seconds * Wave.Rate)];

    /// <summary>Exponential decay to a thousandth within <paramref name="ring"/> seconds.</summary>
    protected static double Fall(double time, double ring) => Math.Exp(-6.9 * time / ring);
}
