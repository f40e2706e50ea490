namespace Game.Battle;

/// <summary>What the place of a summoned foe is counted from.</summary>
public static class FoeSummonRelativeType
{
    public const string None = "none";
    public const string HeroX = "heroX";
    public const string HeroXY = "heroXY";
    public const string FoeXY = "foeXY";
    public const string FoeX = "foeX";
}
