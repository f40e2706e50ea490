/*
 * Moves the drummer by _targetRadian and MoveSpeed from prepare until runOverAction. Update looks
 * one frame ahead for the end of the field and starts TurnBack, which changes both values. The
 * shots run as a separate series, started by the first trigger event, and don't depend on the
 * turns.
 */
namespace Game.Battle;

/// <summary>
/// The drummer marches away from the hero, and turns back with a sprint at the end of the field. From his first beat on, things
/// fall around the hero.
/// </summary>
public sealed class Foe28Attack1 : FoeAttack
{
    private const float SprintTime = 0.5f;
    private const float SprintRate = 2;

    private float _targetRadian;
    private bool isSprinting;
    private bool hasBegunToShoot;

    public new Foe28Attack1Config config => (Foe28Attack1Config)base.config;

    private float MoveSpeed => isSprinting ? config.speed * SprintRate : config.speed;

    public override void prepare()
    {
        isSprinting = hasBegunToShoot = false;
        enemy.resetDirection();
        // The angle is opposite to the way he faces, so he walks backwards: facing right gives pi,
        // which is left.
        _targetRadian = enemy.isFaceRight ? MathF.PI : 0;
        atkMoveStart();
        base.prepare();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        var next = enemy.footCenter + FloatConvert.toV2(_targetRadian) * MoveSpeed * dt;
        // A corrected x means that the next step would leave the field. The check rests during a
        // sprint, or each frame near the edge would start another turn.
        if (!isSprinting && enemy.getMovePosition(next).X != next.X)
            Perform(TurnBack());
    }

    public override void FoeMoveObject_UpdateStay(float dt) =>
        enemy.updateLinearVelocity(MoveSpeed, _targetRadian, fixAngle: false);

    public override void eventAtkTrigger()
    {
        // Each beat can raise this event, but only the first starts the series. It has at least
        // one shot, even with a bulletCount of 0.
        if (!hasBegunToShoot)
            Perform(AttackStep.Series(Math.Max(config.bulletCount, 1), config.interval, createBullet));
        hasBegunToShoot = true;
    }

    public override void runOverAction()
    {
        atkMoveStop();
        base.runOverAction();
    }

    private IEnumerable<AttackStep> TurnBack()
    {
        // Heads for the middle of the field. The angle stays after the sprint, so he marches on
        // that way at normal speed until the next turn.
        _targetRadian = enemy.footCenter.X > enemy.moveRects[0].Center.X ? MathF.PI : 0;
        isSprinting = true;
        yield return SprintTime;
        isSprinting = false;
        enemy.resetDirection();
    }

    private void createBullet(int turn)
    {
        // Mirrors x for a target who faces left: (2, 1) becomes (-2, 1).
        var offset = config.pos.getRandomOne() * new Vector2(attackTarget is { isFaceRight: false } ? -1 : 1, 1);
        Shots.Put(config.bulletConfig!, Shots.TargetFoot + offset, shot => shot.ani = Foe28Bullet.AnimeOf(turn));
    }
}
