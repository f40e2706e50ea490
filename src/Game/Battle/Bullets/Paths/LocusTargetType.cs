namespace Game.Battle;

/// <summary>Which units a bullet without a target looks for.</summary>
public enum LocusTargetType
{
    Foe = 0,
    Hero = 1,
}
