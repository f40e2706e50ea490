/*
 * Launches one lamp for each configured bullet at the strike, then holds the attack open until no
 * shot is out. Only then does it leave the phase, wait once more for the strike's length and end.
 */
namespace Game.Battle;

/// <summary>The girl sends out her lamps, and stands still while they circle her.</summary>
public sealed class Foe84Attack1 : FoeFixedAttack
{
    public new Foe84Attack1Config config => (Foe84Attack1Config)base.config;

    public override bool canMix => status == FoeAttackStatus.StayOver;

    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        FoeAttackAtkObject_TriggerAttackEvent();
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        foreach (var (con, range) in config.bulletConfig.Zip(config.circleRange))
        {
            // A range of 4 gives a targetRange of 2 at a quarter turn, and -4 the same at minus a
            // quarter turn.
            var way = new LocusData { speed = con!.speed, targetRange = MathF.Abs(range) / 2, radian = MathF.Atan2(range, 0) };
            Shots.Fly(
                con, enemy.footCenter, way,
                lamp => (lamp.attackRate, lamp.duration, lamp.direction) = (con.attackRate, con.duration, config.direction.getRandomOne()));
        }

        return true;
    }

    /// <summary>
    /// The length is read now, before the hold can change the clock.
    /// </summary>
    public override void runStayOverAction() => Perform(WaitForLamps(Clock.Length));

    private IEnumerable<AttackStep> WaitForLamps(float strikeTime)
    {
        yield return HoldWhile(() => Shots.Out.Any());
        LeavePhase();
        stopHurtMixAnime();
        yield return strikeTime;
        status = FoeAttackStatus.Over;
    }
}
