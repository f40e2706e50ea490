namespace Game.Core;

/// <summary>The masses of the kinds of units.</summary>
public static partial class UnitMass
{
    public static float Unit { get; set; } = 1;
}
