namespace Game.Battle;

/// <summary>Settings of <see cref="Foe5Attack2"/>.</summary>
public partial class Foe5Attack2Config : FoeBlinkAttackConfig
{
    /// <summary>The rulers, in the order in which they fall. If this is empty, there is only the strike.</summary>
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits) =>
        limits.That(!bulletConfig.Contains(null), "bullet must name bullets that are there");
}

public sealed class Foe5Attack6Config : Foe5Attack2Config;
