namespace Game.Battle;

/// <summary>Settings of attacks with one whirlwind for each bullet. They last for <c>atkTime</c>.</summary>
public abstract partial class Foe26FanConfig : FoeAttackConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Degrees, counted from the horizontal direction to the target. Each entry is drawn once.</summary>
    [Read] public List<float> angle { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits)
    {
        if (bulletConfig.Count > 0)
            limits.Known(bulletConfig);
    }
}

public sealed class Foe26Attack6Config : Foe26FanConfig;

public sealed class Foe26Attack7Config : Foe26FanConfig;

public sealed class Foe26Attack8Config : Foe26FanConfig;
