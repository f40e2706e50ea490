namespace Game.Battle;

/// <summary>
/// Several places around the hero are marked. Mud bursts out of all of them but one, and the lady of the mud comes out of that
/// one.
/// </summary>
public sealed class Foe90Attack : Foe90BaseSurfaceStrike
{
    public new Foe90AttackConfig config => (Foe90AttackConfig)base.config;

    protected override IEnumerable<AttackStep> Burrow()
    {
        yield return GoUnder();
        var offsets = config.pos.InDrawnOrder(config.seq);
        var own = Shots.TargetFoot + offsets.getRandomOneByRemove();
        foreach (var offset in offsets)
        {
            Shots.Put(
                config.bulletConfig!, enemy.getMovePosition(Shots.TargetFoot + offset),
                mud => (mud.attackRate, mud.targetUnit) = (config.bulletConfig!.attackRate, attackTarget));
        }

        yield return DigTo(own);
        BurstOut();
    }
}

/// <summary>The lady of the mud is below the ground at once, and comes out at a place of her entrance.</summary>
public sealed class Foe90Attack7 : Foe90BaseSurfaceStrike
{
    public override bool IsValidNextState(State? next) => next?.stateType != FoeFollowDisappear && base.IsValidNextState(next);

    protected override IEnumerable<AttackStep> Burrow()
    {
        BeUnder();
        yield return DigTo(enemy.getFoePreparePos());
        BurstOut();
    }
}

/// <summary>
/// The foe digs its way to a marked place, and strikes there. A boss that has just got up strikes where it stands.
/// </summary>
public abstract class Foe90BaseSurfaceStrike : Foe90BaseDigAttack
{
    protected override int CountedBlinks => 1;

    public override void prepare()
    {
        if (canAtkNow)
            status = FoeAttackStatus.Prepare;
        else
            base.prepare();
    }

    /// <summary>The place is marked during the digging, not during the wind-up.</summary>
    public override void runWarningAction() { }

    protected AttackStep DigTo(Vector2 place)
    {
        WarnAt(enemy.getMovePosition(place), config.prepareTime + config.warningTime);
        return Dig.Tunnel(place, config.prepareTime);
    }
}
