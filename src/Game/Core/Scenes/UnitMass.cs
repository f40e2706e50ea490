namespace Game.Core;

/// <summary>The masses of the kinds of units.</summary>
public static class UnitMass
{
    public static float Unit { get; set; } = 1;
    public static float Hero { get; set; } = 1;
    public static float Building { get; set; } = 100;
    public static float Human { get; set; } = 1;
}
