namespace Game.Battle;

/// <summary>The clerk stamps the ground at his feet. His seals take turns.</summary>
public sealed class Foe64Attack1 : FoeFixedAttack
{
    public new Foe64Attack1Config config => (Foe64Attack1Config)base.config;

    public override void eventAtkTrigger()
    {
        var con = config.bulletConfig.Cycled(enemyData.cooldownIndex)!;
        Shots.Put(con, enemy.footCenter, seal => seal.attackRate = con.attackRate);
        enemyData.addCooldownIndex();
    }
}

/// <summary>The clerk stamps the hero, which stuns him but does no damage.</summary>
public sealed class Foe64Attack2 : FoeAttack
{
    public new Foe64Attack2Config config => (Foe64Attack2Config)base.config;

    public override bool IsHarmful => false;

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        if (attackTarget is not { } target || !enemy.inAttackRange(target, enemyData.atkSkillObj.damageRange / 2))
            return false;

        (target as Hero)?.enterStunState(config.stunTime);
        return true;
    }
}

/// <summary>
/// The clerk summons guards. Each later leaves across the field, by the end that is farther from where it came in.
/// </summary>
public sealed class Foe64Attack3 : FoeAttack
{
    public override bool IsHarmful => false;

    public override void playAttackAnime()
    {
        Clock.Start(0);
        if (config.summon != null)
            enemy.addSummonObject(config.summon, attackTarget).createUnitAction += SummonObject_CreateUnitAction;
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent() => true;

    private static void SummonObject_CreateUnitAction(FoeSummonUnitConfig con, Foe guard) =>
        guard.leaveDirection = guard.node.x > guard.battleObject.edge.moveRect.Center.X ? "left" : "right";
}
