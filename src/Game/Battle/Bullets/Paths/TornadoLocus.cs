/*
 * Moves its unit in a straight line by setting the velocity anew in each update, then fades it out
 * and deletes it. One clock serves both phases: startWithUnit starts it for the run, and EndRun
 * restarts it for the fade. Contacts with the edge change the direction or cut the run short. A
 * warning circle follows the unit until the run ends or the locus is stopped.
 */
namespace Game.Battle;

/// <summary>Goes straight on for its duration and bounces off the walls. Then its unit fades and ends.</summary>
public sealed class TornadoLocus : Locus
{
    private const float DangerWidth = 6;
    private const float FadeSeconds = 1 / 3f;

    private readonly PhaseClock timer = new();
    private float _targetRadian;
    private WarningAreaObject? areaObj;

    public TornadoLocusStatus status { get; private set; }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        areaObj = unit.battleObject.addWarningArea(unit, FoeRangeType.circle, DangerWidth, UnitWarningFollowType.Unit, Vector2.Zero);
        (status, _targetRadian) = (TornadoLocusStatus.Stay, Way.startRadian);
        unit.playAnime("atk6-2", true);
        timer.Start(Way.moveTime);
    }

    public override void enableUpdate(float dt)
    {
        if (status == TornadoLocusStatus.Stay)
        {
            unit.updateLinearVelocity(Way.speed, _targetRadian);
            if (timer.Passed(dt))
                EndRun();
        }
        else if (status == TornadoLocusStatus.StayOver)
        {
            Fade(dt);
        }
    }

    public override void beginContactWithEdge(Contact2D contact)
    {
        if (contact is not { colliderName: Lowercase.Body, otherColliderName: Lowercase.Body })
            return;

        // Edge.Reflect may return null, and the old direction then stays. With ignoreEdgeCollid
        // there is no bounce: a clock started with length 0 lets the next update end the run.
        if (!Way.ignoreEdgeCollid)
            _targetRadian = Edge.Reflect(unit.footCenter, _targetRadian) ?? _targetRadian;
        else if (status == TornadoLocusStatus.Stay)
            timer.Start(0);
    }

    public override void stop(bool dispose)
    {
        RemoveArea();
        base.stop(dispose);
    }

    private void EndRun()
    {
        status = TornadoLocusStatus.StayOver;
        unit.arriveTarget(this);
        unit.removeLinearVelocity();
        unit.currentLayer = UnitLayer.ControlBody;
        timer.Start(FadeSeconds);
        RemoveArea();
    }

    private void Fade(float dt)
    {
        var over = timer.Passed(dt);
        unit.sa?.setAlpha(1 - timer.Progress);
        if (!over)
            return;

        status = TornadoLocusStatus.Over;
        unit.deleteDirty();
    }

    private void RemoveArea()
    {
        // Both EndRun and stop come here. Clearing the field makes the second call do nothing.
        if (areaObj != null)
            unit.battleObject?.removeWarningArea(areaObj);
        areaObj = null;
    }
}

public enum TornadoLocusStatus
{
    None,
    Stay,
    StayOver,
    Over,
}
