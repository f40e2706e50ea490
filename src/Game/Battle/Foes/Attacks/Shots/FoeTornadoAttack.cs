namespace Game.Battle;

/// <summary>
/// The foe spins across the field at a slant, bounces off its walls, and hits whom it meets. Normal attacks can't reach it
/// meanwhile.
/// </summary>
[StatusType<FoeTornadoAttackStatus>]
public partial class FoeTornadoAttack : FoeBaseAttack
{
    /// <summary>Width of the area around the foe that the hero avoids when he fights by himself.</summary>
    private const float DangerWidth = 6;

    private FoeBounce bounce = null!;
    private float _targetRadian;
    private MeleeBullet? _meleeBullet;
    private WarningAreaObject? areaObj;

    public override bool needAttackObject => true;

    public override bool needMoveObject => true;

    public override FoeMoveType moveType => FoeMoveType.Normal;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        bounce = new FoeBounce(enemy);
        statusActions[FoeTornadoAttackStatus.Prepare] = WindUp;
        statusActions[FoeTornadoAttackStatus.Stay] = Spin;
        statusActions[FoeTornadoAttackStatus.StayOver] = () => Clock.Start(enemy.playAnime("atk6-3", false));
        statusActions[FoeTornadoAttackStatus.Over] = stateOver;
        for (var status = FoeTornadoAttackStatus.Prepare; status < FoeTornadoAttackStatus.Over; status++)
            updateActions[status] = dt => GoOn(dt, baseStatus + 1);
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        baseStatus = canAtkNow ? FoeTornadoAttackStatus.Stay : FoeTornadoAttackStatus.Prepare;
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        bounce.Update(dt);
    }

    public override void WillExit(State? next, bool disposed)
    {
        StopSpinning();
        exitWhenPrepare = baseStatus == FoeTornadoAttackStatus.Prepare;
        if (!disposed)
            enemy.removeLinearVelocity();
        base.WillExit(next, disposed);
    }

    /// <summary>Aims to the target's side, at 30 to 60 degrees from straight up or down.</summary>
    public void reloadTargetRadian()
    {
        var way = (attackTarget ?? enemy).footCenter - enemy.footCenter;
        _targetRadian = FoeBounce.Slanted(MathF.Atan2(way.Y, way.X));
    }

    /// <summary>A looping animation sends this event in each turn. Only the first one sets the foe's direction.</summary>
    public override void atkMoveStart()
    {
        if (_moveObject!.baseStatus == FoeAttackMoveStatus.Stay)
            return;

        reloadTargetRadian();
        BeOutOfReach(true);
        base.atkMoveStart();
    }

    public override void atkMoveStop()
    {
        base.atkMoveStop();
        StopSpinning();
    }

    public override void FoeMoveObject_UpdateStay(float dt) => enemy.updateLinearVelocity(config.speed, _targetRadian);

    public override void eventAtkTrigger() => _meleeBullet ??= createMeleeBullet(0, DamageType.Multiple);

    public override void beginContactWithEdge(Contact2D contact) => _targetRadian = bounce.Off(contact, _targetRadian) ?? _targetRadian;

    private void WindUp()
    {
        areaObj = battleObject.addWarningArea(enemy, FoeRangeType.circle, DangerWidth, UnitWarningFollowType.Unit, default);
        enemy.removeLinearVelocity();
        enemy.isCounter = true;
        if (!HasPrepareAnime)
        {
            baseStatus = FoeTornadoAttackStatus.Stay;
            return;
        }

        var length = enemy.playAttackPrepareAnime(config);
        FitAnimation(length, config.prepareTime);
        Clock.Start((config.prepareTime > 0 ? config.prepareTime : length) + Math.Max(config.waitingTime, 0));
    }

    private void Spin()
    {
        enemy.timeScaleRate = 1;
        enemy.playAttackAnime(config, loop: true);
        Clock.Start(config.atkTime);
    }

    private void StopSpinning()
    {
        BeOutOfReach(false);
        if (_meleeBullet is { activeSelf: true })
            _meleeBullet.deleteDirty();
        _meleeBullet = null;
        if (areaObj != null)
            battleObject.removeWarningArea(areaObj);
        areaObj = null;
    }
}

public enum FoeTornadoAttackStatus
{
    None = 0,
    Prepare = 1,

    /// <summary>The foe spins.</summary>
    Stay = 2,

    /// <summary>The foe comes to a stop.</summary>
    StayOver = 3,

    Over = 4,
}
