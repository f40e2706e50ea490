namespace Game.Battle;

/// <summary>He keeps his distance under his rain of swords: follows a hero who runs, backs away from one who comes.</summary>
public sealed class Foe95Attack5 : Foe95BaseRainAttack
{
    private FoeRelativeType doing;

    private FoeRelativeDistance Distance => field ??= new FoeRelativeDistance(enemy);

    public override void prepare()
    {
        doing = FoeRelativeType.None;
        enemy.removeLinearVelocity();
        base.prepare();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (status == FoeAttackStatus.Over || (attackTarget is { active: true } ? attackTarget : enemy.findNearestTarget()) is not { } target)
        {
            enemy.removeLinearVelocity();
            return;
        }

        var next = Distance.Next(doing, target, config.range, stays: false);
        if (next != doing)
            Begin(doing = next, target);
        if (doing == FoeRelativeType.More)
            enemy.updateLinearVelocity(config.speed, PathTarget(target));
        else if (doing == FoeRelativeType.Less)
            enemy.updateLinearVelocity(config.speed, Distance.awayEndPos, fixAngle: false);
    }

    private void Begin(FoeRelativeType next, HealthUnit target)
    {
        switch (next)
        {
            case FoeRelativeType.More:
                enemy.resetDirection();
                if (target is Hero hero)
                    enemy.pathObj = hero.addTrackPathTarget(enemy, enemy.pathObj);
                break;
            case FoeRelativeType.Less:
                Distance.AimAway(enemy.getAwayTargetPos(target, config.range));
                break;
            default:
                enemy.removeLinearVelocity();
                break;
        }
    }
}
