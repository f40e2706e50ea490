namespace Game.Battle;

/// <summary>How its parts stand.</summary>
public static class FoeSplitType
{
    public const string Fan = "fan";
    public const string Round = "round";
}
