using Engine.Collision;

namespace Game.Battle;

/// <summary>What a foe does between its attacks. It ends by choosing the next attack.</summary>
public abstract class FoeBaseMove : FoeBaseSpacing
{
    private const float QuarterTurn = MathF.PI / 2;

    private HealthUnit? _target;

    public FoeMoveConfig config { get; private set; } = null!;

    /// <summary>The unit that the foe walks to.</summary>
    public HealthUnit? target
    {
        get
        {
            if (_target is { nodeExist: false })
            {
                target = null; // it has left without dying
                onUnitChanged();
            }

            return _target;
        }
        set
        {
            if (_target == value)
                return;

            _target?.healthIns.unitDeadEvent -= onUnitChanged;
            _target = value;
            _target?.healthIns.unitDeadEvent += onUnitChanged;
        }
    }

    public override string sourceStateType => Move;

    public override string _nextStateType => enemyData.attackStateType;

    /// <summary>The move can go on with a foe that is still hidden after its pause.</summary>
    public virtual bool TakesOverHidden => false;

    /// <summary>
    /// The direction that the configuration gives this foe of a batch. Null if there are no angles, which reads as a single 0.
    /// </summary>
    protected float? OwnAngle => config.angle is [0] ? null : FloatConvert.toRadian(config.angle.Cycled(enemyData.foeIndex));

    protected override float FixedRange => enemyData.moveRange;

    public override bool IsValidNextState(State? next) => true;

    public override void loadConfig()
    {
        config = enemyData.moveConfig;
        changeRangeAction(enemyData.foeConfig.range, enemy.changeRangeCount);
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.unitOnAttackedEvent += unitOnAttackedEvent;
        enemy.changeRangeAction += changeRangeAction;
    }

    public override void WillExit(State? next, bool disposed)
    {
        enemy.unitOnAttackedEvent -= unitOnAttackedEvent;
        enemy.changeRangeAction -= changeRangeAction;
        if (!disposed)
            enemy.removeLinearVelocity();
        target = null;
        base.WillExit(next, disposed);
    }

    /// <summary>Called when the target has died.</summary>
    public virtual void onUnitChanged() => target = null;

    /// <summary>Called when the foe was hit.</summary>
    public virtual void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters) { }

    public void findTarget() => target = enemy.findNearestTarget();

    /// <summary>Turns a direction away from the walls, and from straight up and down.</summary>
    public float getTargetRadian(float radian)
    {
        var foot = enemy.footCenter;
        var half = enemy.size.X / 2;
        var way = FloatConvert.toV2(radian);
        if (Physics.Raycast(foot, way, 10, 1 << (int)UnitLayer.Edge) is { } wall && wall.Distance <= half)
            radian = MathF.Atan2(-way.Y, -way.X);

        var field = battleObject.edge.moveRect;
        if (field.X >= foot.X - half)
        {
            radian = FloatConvert.toCCRandomMINUS11(MathF.PI / 4);
        }
        else if (field.Right <= foot.X + half)
        {
            var slant = MathF.PI - FloatConvert.toCCRandom01(MathF.PI / 4);
            radian = FloatConvert.toCCRandomMINUS11(1) > 0 ? slant : -slant;
        }

        if (MathF.Abs(MathF.Abs(radian) - QuarterTurn) < MathF.PI / 9)
            radian += FloatConvert.toCCRandomMINUS11(MathF.PI / 8);
        return radian;
    }

    protected void ChoosePath()
    {
        if (target is Hero hero)
            enemy.pathObj = hero.addTrackPathTarget(enemy, enemy.pathObj);
    }

    /// <summary>Turns the foe to its target, chooses its next attack, and ends the move.</summary>
    protected void ChooseAttack()
    {
        enemy.removeLinearVelocity();
        if (target != null)
            enemy.resetDirection(target.xy);
        enemyData.setAttackByMoveConfig(battleObject.battleIndex);
        stateOver();
    }
}
