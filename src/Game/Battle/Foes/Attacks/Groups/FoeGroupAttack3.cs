/*
 * Moves a leader and its formation around the target through a chain of statuses. Prepare waits
 * until nobody in the company flies or reels, then TakePlaces moves the leader, picks a formation
 * and orders the strikes. During Stay, CrossOver drives the leader until the clock runs out, and
 * StayOver waits for the company to walk again. The foes' places are stored as offsets from the
 * leader, so KeepPlaces must run again after the leader has moved.
 */
namespace Game.Battle;

/// <summary>The leader jumps past the target, places its company around it, and crosses over while they strike.</summary>
[StatusType<FoeGroupAttack3Status>]
public partial class FoeGroupAttack3 : FoeBaseGroupAttack
{
    private FoePointConfig? _point;
    /// <summary>
    /// Reset only in Init, so the formations take turns across attacks: with three of them, the
    /// fourth attack uses the first again.
    /// </summary>
    private int _curMoveIndex;

    public override FoeMoveType moveType => FoeMoveType.Normal;

    public new FoeGroupAttack3Config config => (FoeGroupAttack3Config)base.config;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        _curMoveIndex = 0;
        statusActions[FoeGroupAttack3Status.PrepareOver] = TakePlaces;
        statusActions[FoeGroupAttack3Status.Stay] = () => enemy.playWalkAnime();
        statusActions[FoeGroupAttack3Status.StayOver] = () =>
        {
            enemy.playHoldAnime();
            enemy.removeLinearVelocity();
        };
        statusActions[FoeGroupAttack3Status.Over] = runOverAction;
        updateActions[FoeGroupAttack3Status.Prepare] = _ =>
        {
            if (!AnyFliesOrReels())
                baseStatus = FoeGroupAttack3Status.PrepareOver;
        };
        updateActions[FoeGroupAttack3Status.Stay] = CrossOver;
        updateActions[FoeGroupAttack3Status.StayOver] = _ =>
        {
            if (enemy.AllOfCompanyDo(Move))
                baseStatus = FoeGroupAttack3Status.Over;
        };
    }

    public override void prepare() => baseStatus = FoeGroupAttack3Status.Prepare;

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            enemy.removeLinearVelocity();
        base.WillExit(next, disposed);
    }

    public override void runOverAction()
    {
        // The leader has moved since TakePlaces, so the old offsets would put the foes elsewhere.
        KeepPlaces();
        base.runOverAction();
    }

    /// <summary>A foe's place in the formation, which is mirrored depending on the leader's side of the target.</summary>
    public Vector2 getFoeMovePos(Foe foe)
    {
        var center = (attackTarget ?? enemy).footCenter;
        var index = foe.ins.foeIndex;
        // Distance and angle wrap separately: foe 3 with two ranges and four angles takes range 1
        // and angle 3. This needs _point, which KeepPlaces checks beforehand.
        var offset = _point!.range[index % _point.range.Count]
            * FloatConvert.toV2(FloatConvert.toRadian(_point.angle[index % _point.angle.Count]));
        if (center.X >= enemy.footCenter.X)
            offset.X = -offset.X;
        return foe.getMovePosition(new Vector2(center.X, _point.center ? battleObject.edge.moveRect.Center.Y : center.Y) + offset);
    }

    private void TakePlaces()
    {
        var place = BeyondTarget(config.range);
        // A changed position means that the field doesn't allow the place, so the leader's own
        // side is used: from X 0 with a target at 10 and a range of 4, 14 becomes 6.
        if (Vector2.DistanceSquared(enemy.getMovePosition(place), place) >= 1e-10f)
            place = BeyondTarget(-config.range);
        enemy.footCenter = enemy.getMovePosition(place);

        _point = config.point.Count == 0 ? null : config.point[_curMoveIndex++ % config.point.Count];
        KeepPlaces();
        var company = enemy.avatarFoes.Array;
        // An empty attack list gives no orders, though the formation is still taken. Fewer names
        // than foes are reused in turn.
        for (var i = 0; i < company.Length && config.attack.Count > 0; i++)
            company[i].enterAttackState(FoeAttackType.Normal, config.attack[i % config.attack.Count]);
        Clock.Start(config.atkTime);
        baseStatus = FoeGroupAttack3Status.Stay;
    }

    private void KeepPlaces()
    {
        if (_point == null)
            return;
        foreach (var foe in enemy.avatarFoes.Array)
            foe.avatarOffset = getFoeMovePos(foe) - enemy.footCenter;
    }

    private void CrossOver(float dt)
    {
        var to = BeyondTarget(config.range);
        // The cap keeps the leader from overshooting within one update: 2 units away with a dt of
        // 0.1, it goes at most 20 per second.
        enemy.updateLinearVelocity(Math.Min(config.speed, Vector2.Distance(enemy.footCenter, to) / dt), to);
        if (Clock.Passed(dt))
            baseStatus = FoeGroupAttack3Status.StayOver;
    }

    /// <summary>A place on the other side of the target than the leader. A distance below 0 is on the leader's side.</summary>
    private Vector2 BeyondTarget(float distance)
    {
        var target = (attackTarget ?? enemy).footCenter;
        return target + new Vector2(enemy.footCenter.X < target.X ? distance : -distance, 0);
    }
}

public enum FoeGroupAttack3Status
{
    None = 0,
    Prepare = 1,
    PrepareOver = 2,
    Stay = 3,
    StayOver = 4,
    Over = 5,
}
