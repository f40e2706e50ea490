/*
 * Counts down a foe's stun, shows the stars meanwhile and keeps the ingoreStun flag. stunPrepare
 * begins a stun and counts it; update ends the stun and, on a separate clock, the flag.
 * startWithUnit must come first, since it creates the stars.
 */
namespace Game.Battle;

/// <summary>
/// Counts the time of a foe's stun and shows its stars. After a number of stuns, some foes can't be stunned for a while.
/// </summary>
public sealed class FoeStunSkill : FoeBaseSkill
{
    private StunStars stars = null!;
    private int currentStunCount;
    private float currentIngoreStunDelay;

    public bool ingoreStun { get; private set; }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        stars = new StunStars(enemy);
        currentStunCount = 0;
        ingoreStun = false;
    }

    public void stunPrepare(float stunTime)
    {
        stars.Show();
        enemy.beginStun();
        var basic = enemyData.foeConfig.basic;
        // Stuns are counted only if basic.ignoreStun is set. With ignoreStunCount at 3, the third
        // stun still runs but sets the flag, and counting starts again from 0.
        if (!basic.ignoreStun || ++currentStunCount < basic.ignoreStunCount)
            return;

        ingoreStun = true;
        currentStunCount = 0;
        currentIngoreStunDelay = 0;
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (enemy.isStun)
        {
            enemy.updateStun(dt);
            stars.Follow();
            if (enemy.stunTime <= 0)
                EndStun();
        }

        // This clock starts with the stun that set the flag, so it runs during that stun too.
        if (ingoreStun && (currentIngoreStunDelay += dt) >= enemyData.foeConfig.basic.ignoreStunDelay)
            ingoreStun = false;
    }

    public override void stop(bool dispose)
    {
        stars.Remove();
        base.stop(dispose);
    }

    private void EndStun()
    {
        stars.Remove();
        enemy.endStun();
    }
}
