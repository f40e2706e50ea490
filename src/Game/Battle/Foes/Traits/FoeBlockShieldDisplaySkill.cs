/*
 * Plays the guard as a mixed animation and steers it through baseStatus. Stay raises it and starts
 * a clock with the foe's cooldown; when that has passed, Over removes it and returns to Prepare,
 * ready for the next Stay. The foe ignores stuns from Stay until Prepare.
 */
namespace Game.Battle;

/// <summary>
/// Shows a foe's guard on top of its other animations, for as long as it waits between attacks. Begins when <c>baseStatus</c> is
/// set to <c>Stay</c>.
/// </summary>
[StatusType<FoeBlockShieldDisplaySkillStatus>]
public sealed partial class FoeBlockShieldDisplaySkill : FoeBaseSkill
{
    private UnitMixAnimationObject guard = null!;
    private readonly PhaseClock timer = new();
    /// <summary>
    /// Set while the guard is up: if Raise runs again before Prepare, it restarts the clock but not
    /// the animation.
    /// </summary>
    private bool mixing;

    public override bool needStatusObject => true;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        statusActions[FoeBlockShieldDisplaySkillStatus.Prepare] = () => enemyData.ignoreStun = mixing = false;
        statusActions[FoeBlockShieldDisplaySkillStatus.Stay] = Raise;
        statusActions[FoeBlockShieldDisplaySkillStatus.Over] = Lower;
        updateActions[FoeBlockShieldDisplaySkillStatus.Stay] = dt =>
        {
            if (timer.Passed(dt))
                baseStatus = FoeBlockShieldDisplaySkillStatus.Over;
        };
        guard = new UnitMixAnimationObject { name = name, mixLoop = true, limitCount = 1, trackIndex = 2 };
        if (enemy.sa != null)
            guard.startWithSa(enemy.sa);
        // Set last, because the actions and the guard must exist before a status is entered.
        baseStatus = FoeBlockShieldDisplaySkillStatus.Prepare;
    }

    public override void enableUpdate(float dt) => guard.update(dt);

    public override void stop(bool dispose)
    {
        guard.stop();
        base.stop(dispose);
    }

    private void Raise()
    {
        enemyData.ignoreStun = true;
        timer.Start(enemyData.cooldown);
        if (!mixing)
            guard.resetWithAnimationName("elite_defense2");
        mixing = true;
    }

    private void Lower()
    {
        guard.removeStatus();
        // Prepare also clears mixing, so that the next Raise plays the animation again.
        baseStatus = FoeBlockShieldDisplaySkillStatus.Prepare;
    }
}

public enum FoeBlockShieldDisplaySkillStatus
{
    Prepare = 1,
    Stay = 2,
    Over = 3,
}
