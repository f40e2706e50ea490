namespace Game.Battle;

/// <summary>
/// The kite flyer moves beside the hero at once, winds up, and swoops <c>count</c> times. The mark covers the whole way of a
/// swoop.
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
