namespace Game.Core;

/// <summary>
/// Asks the listeners of an event whether a flag may change: the asker sets <see cref="result"/>, and whoever objects clears it.
/// </summary>
public sealed class BoolParameters
{
    /// <summary>What the flag would become.</summary>
    public bool value { get; set; }

    public bool result { get; set; }
}
