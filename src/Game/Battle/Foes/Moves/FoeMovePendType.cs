namespace Game.Battle;

/// <summary>Whom a foe moves with.</summary>
public static class FoeMovePendType
{
    public const string Boss = "boss";
    public const string Hero = "hero";
    public const string Target = "target";
}
