namespace Game.Battle;

/// <summary>Who of its parts takes over what worked on a foe.</summary>
public static class FoeBuffShiftType
{
    public const string none = "none";
    public const string first = "first";
    public const string all = "all";
}
