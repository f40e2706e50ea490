namespace Game.Battle;

/// <summary>For attacks during which the foe keeps its distance from its target.</summary>
public abstract partial class FoeBaseAttack
{
    private FoeRelativeDistance Spacing => field ??= new FoeRelativeDistance(enemy);

    /// <summary>
    /// Moves the foe by one frame at the attack's <c>speed</c>: it follows a target that runs, and backs away from one that
    /// comes.
    /// </summary>
    /// <param name="doing">What the last frame returned; at first <see cref="FoeRelativeType.None"/>.</param>
    protected FoeRelativeType KeepDistance(FoeRelativeType doing, float range)
    {
        var target = attackTarget is { active: true } ? attackTarget : enemy.findNearestTarget();
        var next = target == null ? FoeRelativeType.None : Spacing.Next(doing, target, range, stays: false);
        switch (next)
        {
            case FoeRelativeType.More:
                if (next != doing)
                {
                    enemy.resetDirection();
                    if (target is Hero hero)
                        enemy.pathObj = hero.addTrackPathTarget(enemy, enemy.pathObj);
                }

                enemy.updateLinearVelocity(config.speed, PathTarget(target!));
                break;
            case FoeRelativeType.Less:
                if (next != doing)
                    Spacing.AimAway(enemy.getAwayTargetPos(target!, range));
                enemy.updateLinearVelocity(config.speed, Spacing.awayEndPos, fixAngle: false);
                break;
            default:
                enemy.removeLinearVelocity();
                break;
        }

        return next;
    }

    /// <summary>
    /// A place beside the hero at a distance, halfway up the field. A foe that is nearer crosses to the hero's other side, if
    /// there is room.
    /// </summary>
    protected Vector2 AwayFromHero(float range)
    {
        var heroX = battleObject.hero.footCenter.X;
        var gap = enemy.footCenter.X - heroX;
        var way = (gap > 0 ? range : -range) * (MathF.Abs(gap) < range ? -1 : 1);
        var place = new Vector2(heroX + way, battleObject.edge.moveRect.Center.Y);
        return enemy.getMovePosition(place) == place ? place : place with { X = heroX - way };
    }
}
