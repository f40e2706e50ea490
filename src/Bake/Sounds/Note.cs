namespace Bake.Sounds;

/// <summary>What an instrument is asked to play.</summary>
/// <param name="Pitch">Hz</param>
/// <param name="EndPitch">Where the pitch goes; the same for a steady one.</param>
/// <param name="Length">Seconds until it is let go; it may ring on.</param>
/// <param name="Strength">0 to 1: changes the colour as well as the loudness.</param>
/// <param name="Trembles">Plucked strings: again and again; others: with more vibrato.</param>
internal sealed record Note(double Pitch, double EndPitch, double Length, double Strength, bool Trembles = false);
