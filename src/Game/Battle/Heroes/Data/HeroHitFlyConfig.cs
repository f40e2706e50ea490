namespace Game.Battle;

/// <summary>How the hero throws foes into the air.</summary>
public sealed partial class HeroHitFlyConfig : BuffEffectConfig
{
    /// <summary>The number of foes that he throws at once.</summary>
    [Read] public int count { get; private set; }

    [Read] public float range { get; private set; }
}
