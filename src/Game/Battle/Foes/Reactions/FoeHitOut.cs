/*
 * Kills the foe on entry, then carries it off the field while its death animation plays. DidEnter
 * chooses the direction by the half in which the foe stands, Update moves it until the clock runs
 * out, and ShowEnd puts an effect at the last marked spot. The choice, kept in background, also
 * decides animation and layers, while _status holds back a change of state until the flight is
 * over.
 */
namespace Game.Battle;

/// <summary>
/// The foe is knocked out of the field for good: from the upper half into the distance, from the lower half towards the player.
/// </summary>
public sealed class FoeHitOut : FoeBaseState
{
    private const float SpeedX = 8.6f;
    private const float SpeedY = 8;

    private FoeHitOutStatus _status;
    private bool moves;
    private bool background;
    /// <summary>
    /// Where the end effect appears: the position on entry, unless event.outover.trigger marks a
    /// later one during the animation.
    /// </summary>
    private Vector2 outVec;

    public override string sourceStateType => HitOut;

    public override string _nextStateType => enemyData.moveStateType;

    public override bool canMix => false;

    public override bool stopHurtAnime => true;

    public override FoeMoveType moveType => FoeMoveType.None;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        validNextStates.Add(enemyData.moveStateType);
    }

    public override bool IsValidNextState(State? next) => _status == FoeHitOutStatus.Over && base.IsValidNextState(next);

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        // _status is still None here, so IsValidNextState refuses whatever state the deadly blow
        // may ask for.
        Kill();
        enemy.resetDirection();
        enemy.updateFixturesSensor(true);
        INodeAction.runHurtWeakShakeAction(battleScene.shakeContainer);
        enemy.increaseHideUI();
        enemy.ShedAll();

        background = enemy.footCenter.Y > battleObject.edge.moveRect.Center.Y;
        outVec = enemy.xy;
        moves = true;
        Clock.Start(enemy.playAnime(background ? "dead4" : "dead3", false));
        _status = FoeHitOutStatus.Stay;
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (_status != FoeHitOutStatus.Stay)
            return;

        if (moves)
        {
            var field = battleObject.edge.moveRect;
            // The foe flies against the sign of its scaleX. With scaleX 1 and dt 0.05, x falls by
            // 0.43 and y changes by 0.4. Only x is clamped, so the foe can pass the upper or lower
            // edge.
            var x = enemy.xy.X - MathF.Sign(enemy.scaleX) * SpeedX * dt;
            enemy.xy = new Vector2(Math.Clamp(x, field.X, field.Right), enemy.xy.Y + SpeedY * dt * (background ? 1 : -1));
        }

        if (!Clock.Passed(dt))
            return;

        // Over has to be set before stateOver, because IsValidNextState lets nothing through until
        // then.
        _status = FoeHitOutStatus.Over;
        ShowEnd();
        stateOver();
    }

    public override void WillExit(State? next, bool disposed)
    {
        moves = false;
        _status = FoeHitOutStatus.None;
        base.WillExit(next, disposed);
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (happened.Name == "event.out.trigger" && sa != null)
            sa.zLayer = background ? SortingLayer.BackgroundEffect : SortingLayer.ForegroundEffect;
        else if (happened.Name == "event.outover.trigger")
            outVec = enemy.xy;
    }

    /// <summary>Kills the foe, whatever protects it.</summary>
    private void Kill()
    {
        // The loss equals the health that is left: a foe with 300 gets a change of -300.
        var blow = new UnitHurtParameters
        {
            sourceUnit = battleObject.hero, targetUnit = enemy, change = -enemy.healthIns.currentHealth, needSourceUnitRate = false, force = true,
        };
        blow.addHurtSource(UnitHurtSource.Book);
        blow.hurt();
    }

    /// <summary>Shows a glint in the distance, or the foe hitting the screen.</summary>
    private void ShowEnd()
    {
        var layer = background ? SortingLayer.BackgroundEffect : SortingLayer.ForegroundEffect;
        if (battleScene.bgEffectNode.PutFigure("eft_ui_3", outVec, layer) is not { } end)
            return;

        end.scaleX = MathF.Sign(enemy.scaleX);
        end.runRemoveActionByAnimationAsINode(background ? "ui2" : "ui1");
    }
}

public enum FoeHitOutStatus
{
    None,
    Stay,
    Over,
}
