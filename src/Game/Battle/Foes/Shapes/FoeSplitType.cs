namespace Game.Battle;

/// <summary>How the parts of a foe are arranged when they come out.</summary>
public static class FoeSplitType
{
    public const string Fan = "fan";
    public const string Round = "round";
}
