namespace Game.Battle;

/// <summary>
/// The lady of the mud digs below the ground, where only her trail of mounds is visible, and comes out somewhere.
/// </summary>
public abstract class Foe90BaseDigAttack : FoeFixedAttack
{
    public override void prepare() => Perform(Burrow());

    /// <summary>Everything from digging in until the first strike, or until the attack is over.</summary>
    protected abstract IEnumerable<AttackStep> Burrow();

    protected AttackStep GoUnder() => AttackStep.Of(Sinking());

    protected void BeUnder()
    {
        HideByState(true);
        enemy.opacity = 0;
        Dig.StartTrail();
    }

    /// <summary>Moves the foe towards a place by one frame, without going past it.</summary>
    protected void Approach(Vector2 place, float distance)
    {
        var way = enemy.getMovePosition(place) - enemy.footCenter;
        enemy.footCenter += way.Length() > distance ? Vector2.Normalize(way) * distance : way;
    }

    protected void WarnAt(Vector2 place, float seconds)
    {
        warningObject.followVec = place;
        warningObject.showWarning(seconds, attackRange, UnitWarningFollowType.Position);
    }

    /// <summary>Brings the foe out for the phases of the attack, without the animation of surfacing.</summary>
    protected void BurstOut()
    {
        Dig.StopTrail();
        enemy.resetDirection();
        enemy.opacity = 1;
        HideByState(false);
        this.ThrowUpEarth();
        status = FoeAttackStatus.Prepare;
    }

    private IEnumerable<AttackStep> Sinking()
    {
        yield return Dig.Sink();
        BeUnder();
    }
}
