namespace Game.Battle;

/// <summary>
/// The washerman backs away from the hero while swords rain down. At the edge of the field he turns, and is faster for a moment.
/// </summary>
public sealed class Foe95Attack1 : Foe95BaseRainAttack
{
    private const float HurryTime = 0.5f;

    private float _targetRadian;
    private float hurryLeft;

    private float MoveSpeed => hurryLeft > 0 ? 2 * config.speed : config.speed;

    public override void prepare()
    {
        enemy.resetDirection();
        (_targetRadian, hurryLeft) = (enemy.isFaceRight ? MathF.PI : 0, 0);
        atkMoveStart();
        base.prepare();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (hurryLeft > 0)
        {
            if ((hurryLeft -= dt) <= 0)
                enemy.resetDirection();
            return;
        }

        var next = enemy.footCenter + FloatConvert.toV2(_targetRadian) * MoveSpeed * dt;
        if (Vector2.DistanceSquared(enemy.getMovePosition(next), next) >= 1e-10f)
            (_targetRadian, hurryLeft) = (enemy.footCenter.X > enemy.moveRects[0].Center.X ? MathF.PI : 0, HurryTime);
    }

    public override void FoeMoveObject_UpdateStay(float dt) => enemy.updateLinearVelocity(MoveSpeed, _targetRadian, fixAngle: false);
}
