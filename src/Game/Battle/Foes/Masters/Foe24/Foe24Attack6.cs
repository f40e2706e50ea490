namespace Game.Battle;

/// <summary>
/// All at once he stands beside the hero, winds up, and swoops <c>count</c> times. The mark covers the way of a swoop.
/// </summary>
public class Foe24Attack6 : FoeBaseBlinkAttack
{
    public override float attackRange => base.attackRange + SwoopSpeed * config.moveTime;

    public override Vector2 speed => new(enemy.direction * SwoopSpeed, 0);

    protected virtual float SwoopSpeed => config.speed;

    public override void prepare() => Perform(Arrive());

    private IEnumerable<AttackStep> Arrive()
    {
        enemy.removeLinearVelocity();
        Blink.MoveBesideTarget();
        yield return Blink.Appear();
        status = FoeAttackStatus.Prepare;
    }
}
