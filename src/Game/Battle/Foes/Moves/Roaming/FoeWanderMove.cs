namespace Game.Battle;

/// <summary>The foe wanders about, and may strike a target that happens to be near when it rests.</summary>
public class FoeWanderMove : FoeBaseWanderMove
{
    public FoeWanderMoveConfig moveConfig => (FoeWanderMoveConfig)config;

    protected override (float EscapeTime, float HoldTime, FoeMoveHurtConfig? Hurt) Habits =>
        (moveConfig.escapeTime, moveConfig.holdTime, moveConfig.hurt);

    protected override bool WantsToStrike =>
        moveConfig.checkAttack && attackTarget is { } other && enemy.canTriggerAttack(other, enemyData.attackRange, config.attackAngle);
}
