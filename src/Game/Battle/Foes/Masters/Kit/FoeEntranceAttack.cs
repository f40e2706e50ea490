namespace Game.Battle;

/// <summary>The foe vanishes and appears near the hero before the phases begin. A boss that gets up strikes where it stands.</summary>
public abstract class FoeEntranceAttack : FoeFixedAttack
{
    /// <summary>The phases begin as soon as the foe is visible, not when its animation ends.</summary>
    protected virtual bool StrikesWhenSeen => false;

    protected override int CountedBlinks => 1;

    public override void prepare() => Perform(Enter());

    protected virtual void TakePlace() => Blink.MoveBesideTarget();

    /// <summary>
    /// Moves the foe to a distance from the target, on the side that <c>type</c> names, and near the middle line of the field.
    /// </summary>
    protected void TakePlaceOnMiddleLine(float distance)
    {
        if (attackTarget is not { } target)
            return;

        var place = enemy.getTargetPosition(target, distance, config.type);
        enemy.resetPosition(place with { Y = Math.Clamp(place.Y, -1, 1) }, target.xy);
    }

    /// <summary>The same, on the side of the hero where the end of the field is nearer.</summary>
    protected void TakeOuterPlace() =>
        TakePlaceOnMiddleLine(MathF.CopySign(Blink.Distance, Shots.TargetFoot.X > battleObject.edge.moveRect.Center.X ? 1 : -1));

    private IEnumerable<AttackStep> Enter()
    {
        if (!canAtkNow)
        {
            yield return Blink.Vanish(((FoeBlinkAttackConfig)config).disappearTime);
            TakePlace();
            yield return Blink.Appear(endsWhenSeen: StrikesWhenSeen);
        }

        status = FoeAttackStatus.Prepare;
    }
}
