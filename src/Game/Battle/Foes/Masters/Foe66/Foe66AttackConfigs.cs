namespace Game.Battle;

public class Foe66AttackConfig : DashVolleyConfig;

public class Foe66Attack1Config : MarkedWaysConfig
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

public sealed class Foe66Attack4Config : BurstingRowsConfig;

public sealed class Foe66Attack5Config : BoltGroupConfig;

public sealed class Foe66Attack6Config : BoltSeriesConfig;
