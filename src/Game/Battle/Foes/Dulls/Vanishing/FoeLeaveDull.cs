/*
 * Waits out the pause, then hides the foe with a jump and keeps it in this state while others are
 * visible. BeginReaction leads to React, which sets left and starts the leap clock;
 * updateStayAction then waits for that clock and for an empty field before it sets StayOver.
 */
namespace Game.Battle;

/// <summary>A pause after which, or after too many hits, the foe jumps out of sight until no other foe is visible.</summary>
public class FoeLeaveDull : FoeBaseTouchyDull
{
    private readonly PhaseClock leap = new();
    /// <summary>
    /// Set by React and cleared by WillExit. It keeps the jump from starting twice in one pause.
    /// </summary>
    private bool left;

    public FoeLeaveDullConfig? dullConfig => config as FoeLeaveDullConfig;
    public override bool canMix => !enemy.isHidden;

    protected override bool Reacts => left;

    public override void WillExit(State? next, bool disposed)
    {
        left = false;
        ShowUnlessTakenOver(next, disposed);
        base.WillExit(next, disposed);
    }

    public override void updateStayAction(float dt)
    {
        enemy.updateDullDelay(dt);
        if (!left && TimeIsUp)
            BeginReaction();
        else if (left && leap.Passed(dt) && !AnyFoeIsSeen())
            baseStatus = FoeDullStatus.StayOver;
    }

    protected override bool IsShownBy(string moment) => moment == "event.show.trigger";

    protected override void React()
    {
        left = true;
        HideByState(true);
        enemy.removeLinearVelocity();
        leap.Start(enemy.playJump1Anime());
    }

    private bool AnyFoeIsSeen()
    {
        foreach (var unit in unitMgr.activeEnemies())
        {
            // Hidden foes don't count, so two that have both jumped away don't wait for each
            // other.
            if (unit is HealthUnit { active: true, isHidden: false })
                return true;
        }

        return false;
    }
}
