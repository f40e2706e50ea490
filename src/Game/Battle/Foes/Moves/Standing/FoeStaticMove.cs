/*
 * Brings a foe out of hiding: TakePlace hides it and marks the ground, and Update calls Appear
 * once the warning is over. Appear starts the clock for the animation, after which Stand takes
 * over. Without a warning, TakePlace goes straight to Appear.
 */
namespace Game.Battle;

/// <summary>The foe marks the ground and comes out there with a strike. Then it stands until it was hit often enough.</summary>
public class FoeStaticMove : FoeStaticMove2
{
    public FoeStaticMoveStatus status { get; private set; }
    public override bool needAttackObject => true;
    public override bool needWarningObject => true;
    public override int atkRangeType => FoeRangeType.circle;

    public override void Update(float dt)
    {
        base.Update(dt);
        if (status == FoeStaticMoveStatus.Prepare && warningObject.over)
        {
            Appear();
        }
        else if (status == FoeStaticMoveStatus.PrepareOver && Clock.Passed(dt))
        {
            status = FoeStaticMoveStatus.Stay;
            Stand();
        }
    }

    public override void WillExit(State? next, bool disposed)
    {
        status = FoeStaticMoveStatus.None;
        // Leaving early, while the foe is hidden, would otherwise keep it invisible and its mark
        // on the ground. On disposal these steps are skipped.
        if (!disposed)
        {
            HideByState(false);
            enemy.visible = true;
            warningObject.hideWarning();
        }

        base.WillExit(next, disposed);
    }

    public override void eventAtkTrigger()
    {
        // Without a warning no ground was marked, so there is nothing to strike.
        if (moveConfig.warning)
            StrikeMarkedGround(range);
    }

    protected override bool IsShownBy(string moment) => moment == "event.appear.trigger";

    protected override void TakePlace()
    {
        // Set before the branch, because Appear replaces it with PrepareOver; set later, it would
        // undo that.
        status = FoeStaticMoveStatus.Prepare;
        HideByState(true);
        enemy.visible = false;
        if (moveConfig.warning)
            MarkOwnGround(moveConfig.warningTime, range);
        else
            Appear();
    }

    private void Appear()
    {
        status = FoeStaticMoveStatus.PrepareOver;
        enemy.resetDirection();
        enemy.visible = true;
        // The animation call returns the time that the clock then waits before the foe stands.
        Clock.Start(enemy.playAppearAnime());
    }
}

public enum FoeStaticMoveStatus
{
    None,

    /// <summary>The ground is marked.</summary>
    Prepare,

    /// <summary>The foe comes out.</summary>
    PrepareOver,

    Stay,
}
