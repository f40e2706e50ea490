namespace Game.Battle;

/// <summary>One volley, then strikes without arrows; after them the captain summons his men.</summary>
public sealed class Foe19Attack3 : Foe19Attack1
{
    public override void runStayOverAction()
    {
        if (!attackCountOver)
        {
            status = FoeAttackStatus.Stay;
            return;
        }

        enemy.addSummonObject(config.summon!, attackTarget);
        Perform(Rest());
    }
}

public sealed class Foe19Attack3Config : Foe19Attack1Config
{
    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.That(summon != null, "summon must say who is called");
    }
}
