namespace Game.Battle;

public class Foe66AttackConfig : Foe56AttackConfig;

public class Foe66Attack1Config : Foe56Attack5Config
{
    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        Times.StateLimits(limits, count + (extraAtk?.count ?? 0));
    }
}

public sealed class Foe66Attack2Config : Foe66Attack1Config;

/// <summary>Settings of <see cref="Foe66Attack3"/>. The sweeper drinks for <c>atkTime</c> seconds.</summary>
public sealed partial class Foe66Attack3Config : Foe66AttackConfig
{
    /// <summary>The share of the foe's full health that a sip restores.</summary>
    [Read] public float healthRate { get; private set; }
}

/// <summary>Settings of <see cref="Foe66Attack4"/>. One kind of bullet is drawn for each row.</summary>
public partial class Foe66Attack4Config : Foe66AttackConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    [Read] public Foe66Attack4BulletGroupConfig bulletGroup { get; private set; } = null!;

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.Known(bulletConfig);
        bulletGroup.StateLimits(limits, extraAtk?.count ?? 0);
    }
}

public sealed class Foe66Attack5Config : Foe56Attack1Config;

public sealed class Foe66Attack6Config : Foe56Attack2Config;
