namespace Bake.Sounds;

/// <summary>A single note for an instrument.</summary>
/// <param name="Pitch">Frequency in Hz.</param>
/// <param name="EndPitch">Frequency at the end; the same for a steady note.</param>
/// <param name="Length">Seconds until it is released; it may ring longer.</param>
/// <param name="Strength">0 to 1. Changes loudness and colour.</param>
/// <param name="Trembles">Tremolo on plucked strings, more vibrato on others.</param>
internal sealed record Note(double Pitch, double EndPitch, double Length, double Strength, bool Trembles = false)
{
    /// <summary>The note that follows in the same breath, or the same stroke of the bow.</summary>
    public Note? Next { get; init; }

    /// <summary>Seconds until the last one of that breath is released.</summary>
    public double WholeLength => Length + (Next?.WholeLength ?? 0);
}
