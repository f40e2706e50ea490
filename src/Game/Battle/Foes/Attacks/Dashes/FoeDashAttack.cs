/*
 * Fixes the end point of one charge before its wind-up, then leaves warning, movement and hits to
 * the base classes.
 */
namespace Game.Battle;

/// <summary>One charge at the target.</summary>
public class FoeDashAttack : FoeBaseDashAttack
{
    public new FoeDashAttackConfig config => (FoeDashAttackConfig)base.config;

    public override float attackRange => base.attackRange + config.distance;

    public override void prepare()
    {
        // Set before base.prepare, which starts the wind-up that reads _targetPos. Speed 10 for
        // 0.5 seconds gives 5.
        _distance = config.duration > 0 ? config.speed * config.duration : config.distance;
        Aim(MathF.PI / 4);
        base.prepare();
    }

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        _speed = config.speed;
        warningObject.targetVec = _targetPos;
    }

    public override void FoeMoveObject_UpdateStay(float dt) =>
        enemy.updateLinearVelocity(_speed, _targetPos, enemy.checkResetDirection);
}
