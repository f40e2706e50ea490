namespace Game.Core;

/// <summary>
/// Event data that asks the listeners whether a flag may change. <see cref="result"/> starts as true, and a listener that objects clears it.
/// </summary>
public sealed class BoolParameters
{
    /// <summary>The new value of the flag.</summary>
    public bool value { get; set; }

    public bool result { get; set; }
}
