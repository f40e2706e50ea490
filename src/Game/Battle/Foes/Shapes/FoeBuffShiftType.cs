namespace Game.Battle;

/// <summary>Which parts of a split foe take over the effects on it.</summary>
public static class FoeBuffShiftType
{
    public const string none = "none";
    public const string first = "first";
    public const string all = "all";
}
