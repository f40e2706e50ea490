/*
 * Draws a number of rolls, and lets DrumRings wind up each one and mark its ring. The rings strike
 * on their own routines, which Update drives, so a ring can still be striking while the next roll
 * winds up. WillExit stops those that are left.
 */
namespace Game.Battle;

/// <summary>Each roll of the drum strikes a ring around the drummer. The hero has to stand inside or outside of it.</summary>
public class Foe28Attack2 : FoeAttack
{
    public new Foe28Attack2Config config => (Foe28Attack2Config)base.config;

    protected override bool WindsUpAgain => true;

    private DrumRings Rings => field ??= new DrumRings(this);

    public override void prepare()
    {
        _atkCount = config.counts.getRandomOne();
        base.prepare();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        Rings.Update(dt);
    }

    public override void WillExit(State? next, bool disposed)
    {
        Rings.Clear();
        base.WillExit(next, disposed);
    }

    public override void runPrepareAction() => Clock.Start(Rings.WindUp(config.Rings, _currentCount, config.rangeType));

    public override void runAtkAction()
    {
        BeginStrike();
        // Only rolls before the last are cut to atkTime.
        if (!attackCountOver)
            Clock.Start(Math.Min(config.atkTime, Clock.Length));
    }

    public override void playAttackAnime() => Clock.Start(enemy.playAnime(config.atkNames[_currentCount - 1], false));

    /// <summary>
    /// The rings do the hurting, so the drummer's own animation event only advances the cooldown.
    /// </summary>
    public override void eventAtkTrigger() => enemyData.addCooldownIndex();
}
