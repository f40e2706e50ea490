/*
 * Drives a cycle of phases in hideStatus, beside the baseStatus of the walk. triggerHide sets
 * baseStatus to None and starts Prepare; Update then leads through Anime, Warning, Appear and
 * Talk, mostly by the shared Clock. WalkOn ends the cycle: it sets hideStatus back to None and
 * baseStatus to Prepare, so that the foe walks again. One of the two statuses is thus None while
 * the other is at work.
 */
namespace Game.Battle;

/// <summary>
/// Once the foe has been visible for long enough, it hides, lands near its target with a strike, and walks on from there.
/// </summary>
public class FoeHiddenMove : FoeBaseVanishMove
{
    private float hiddenTime;

    public FoeHiddenMoveConfig moveConfig => (FoeHiddenMoveConfig)config;
    public FoeHiddenMoveStatus hideStatus { get; private set; }
    public override bool needAttackObject => true;
    public override bool needWarningObject => true;
    public override int atkRangeType => FoeRangeType.circle;

    protected override bool Vanishes => hideStatus != FoeHiddenMoveStatus.None;

    public override void Update(float dt)
    {
        base.Update(dt);
        if (hideStatus == FoeHiddenMoveStatus.None)
            return;

        // The attack delay goes on running while the foe is hidden.
        enemy.updateAttackDelay(dt);
        switch (hideStatus)
        {
            case FoeHiddenMoveStatus.Prepare when Clock.Passed(dt):
                Begin(FoeHiddenMoveStatus.Anime, hiddenTime);
                break;
            case FoeHiddenMoveStatus.Anime when Clock.Passed(dt):
                Warn();
                break;
            // This phase ends with the warning object, not with the clock.
            case FoeHiddenMoveStatus.Warning when warningObject.over:
                Appear();
                break;
            case FoeHiddenMoveStatus.Appear when Clock.Passed(dt):
                Talk();
                break;
        }
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            warningObject.hideWarning();
        // Besides ending the cycle, this makes a late dialogue callback do nothing in WalkOn.
        hideStatus = FoeHiddenMoveStatus.None;
        base.WillExit(next, disposed);
    }

    public override void enterPrepareAction(State? previous)
    {
        enemy.moveShowTime = moveConfig.getShowTime(0);
        if (enemy.canHide || enemy.isHidden) // its pause may have ended out of sight
            triggerHide();
        else
            base.enterPrepareAction(previous);
    }

    public override void eventAtkTrigger()
    {
        if (moveConfig.warning)
            StrikeMarkedGround(moveConfig.damageWidth);
    }

    public void triggerHide()
    {
        baseStatus = FoeMoveStatus.None;
        runHidePrepareAction();
    }

    public virtual void runHidePrepareAction()
    {
        // Must be read before HideByState changes isHidden. A foe already out of sight has no leap
        // to play.
        var leap = enemy.isHidden ? 0 : enemy.playJump1Anime();
        HideByState(true);
        enemy.removeLinearVelocity();
        // The leap counts as part of the hidden time: with 3 seconds and a leap of 0.5, Anime
        // lasts 2.5.
        hiddenTime = moveConfig.hiddenTime - leap;
        Begin(FoeHiddenMoveStatus.Prepare, leap);
    }

    /// <summary>Puts the foe where it lands.</summary>
    public void resetPos()
    {
        if (attackTarget is not { } aim)
            return;

        // The shape chooses the place if there is one and it gives a point; otherwise the
        // configured place is used, passed through getMovePosition.
        enemy.footCenter = enemyData.shapeObj?.getRefreshPoint(enemy, aim) ?? enemy.getMovePosition(PlaceBy(aim.footCenter));
        enemy.moveTargetNode?.xy = enemy.footCenter;
        enemy.updateScaleX(enemy.footCenter.X < aim.footCenter.X ? 1 : -1);
    }

    /// <summary>
    /// Points win over distances, and with neither the foe lands on the aim itself. A distance
    /// shifts X alone: an aim at X 10 and a distance of 3 give 13. For a point, foeIndex selects
    /// the angle and the range, so foes with different indices can land in different places, and
    /// center replaces the aim's Y by the middle before the offset is added.
    /// </summary>
    private Vector2 PlaceBy(Vector2 aim)
    {
        if (moveConfig.point.Count == 0)
            return moveConfig.distance.Count == 0 ? aim : aim + new Vector2(Next(moveConfig.distance), 0);

        var point = Next(moveConfig.point);
        var way = FloatConvert.toV2(FloatConvert.toRadian(point.angle.Cycled(enemyData.foeIndex)));
        return (point.center ? aim with { Y = FoeLandings.MiddleY(enemy) } : aim) + point.range.Cycled(enemyData.foeIndex) * way;
    }

    /// <summary>
    /// Needs a list that isn't empty, which PlaceBy checks. In sequence, three places are taken as
    /// 0, 1, 2, 0. The index is kept on the enemy, so the sequence goes on after this state is
    /// left.
    /// </summary>
    private T Next<T>(List<T> places)
    {
        if (moveConfig.type == FoeHiddenType.Random)
            return places.getRandomOne()!;

        if (enemy.enemyHiddenIndex >= places.Count)
            enemy.enemyHiddenIndex = 0;
        return places[enemy.enemyHiddenIndex++];
    }

    private void Warn()
    {
        hideStatus = FoeHiddenMoveStatus.Warning;
        // The foe is moved first, so that the ground is marked where it lands.
        resetPos();
        if (moveConfig.warning)
            MarkOwnGround(moveConfig.warningTime, moveConfig.damageWidth);
        else
            Appear();
    }

    private void Appear() => Begin(FoeHiddenMoveStatus.Appear, enemy.playJump2Anime());

    /// <summary>Lets the foe speak, the first time only.</summary>
    private void Talk()
    {
        hideStatus = FoeHiddenMoveStatus.Talk;
        // The count is kept in otherData, not in this state, so entering the state again doesn't
        // repeat the speech.
        if (enemy.otherData.hiddenMoveCount != 0)
        {
            WalkOn();
            return;
        }

        enemy.otherData.hiddenMoveCount = 1;
        enemy.playHoldAnime();
        enemy.startDialogue(FoeDialogueKey.Show, WalkOn);
    }

    private void WalkOn()
    {
        // The dialogue may end after the state was left, when hideStatus is None; the foe must not
        // be set walking then.
        if (hideStatus != FoeHiddenMoveStatus.Talk)
            return;

        enemy.startDialogue(FoeDialogueKey.AfterShow, null);
        hideStatus = FoeHiddenMoveStatus.None;
        baseStatus = FoeMoveStatus.Prepare;
    }

    private void Begin(FoeHiddenMoveStatus phase, float seconds)
    {
        hideStatus = phase;
        Clock.Start(seconds);
    }
}

public enum FoeHiddenMoveStatus
{
    None,

    /// <summary>The foe leaps off.</summary>
    Prepare,

    /// <summary>The foe is out of sight.</summary>
    Anime,

    /// <summary>The ground is marked.</summary>
    Warning,

    Appear,
    /// <summary>
    /// Passed through after every landing, even when the foe has nothing more to say.
    /// </summary>
    Talk,
}
