namespace Game.Battle;

/// <summary>The lady of the mud goes below the ground, where only her trail of mounds is seen, and bursts out somewhere.</summary>
public abstract class Foe90BaseDigAttack : FoeFixedAttack
{
    public override void prepare() => Perform(Burrow());

    /// <summary>All from sinking until she strikes, or until the attack is over.</summary>
    protected abstract IEnumerable<AttackStep> Burrow();

    protected AttackStep GoUnder() => AttackStep.Of(Sinking());

    protected void BeUnder()
    {
        HideByState(true);
        enemy.opacity = 0;
        Dig.StartTrail();
    }

    /// <summary>One frame of a way that never overshoots its end.</summary>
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

    /// <summary>Comes out for the phases of the attack, without the animation of surfacing.</summary>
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
