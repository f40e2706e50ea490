namespace Game.Battle;

/// <summary>The unit from which a foe's place is counted.</summary>
public static class FoeMovePendType
{
    public const string Boss = "boss";
    public const string Hero = "hero";
    public const string Target = "target";
}
