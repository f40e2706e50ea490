namespace Game.Battle;

/// <summary>Which units a bullet without a target looks for.</summary>
public static class LocusTargetType
{
    public const int Foe = 0;
    public const int Hero = 1;
}
