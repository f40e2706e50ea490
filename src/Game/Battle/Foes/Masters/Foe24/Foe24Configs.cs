namespace Game.Battle;

// The settings of the kite flyer's attacks that have no values of their own.

public sealed class Foe24Attack1Config : FoeAttackConfig;

public class Foe24Attack2Config : FoeAttackConfig
{
    protected override void StateLimits(AttackLimits limits) => limits.That(summon != null, "summon must say whom he calls");
}

public sealed class Foe24Attack3Config : FoeAttackConfig;

public sealed class Foe24Attack4Config : Foe24Attack2Config;
