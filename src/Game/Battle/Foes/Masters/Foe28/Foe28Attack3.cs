/*
 * Joins a blink attack with a series of drum rolls. The base class handles the strike from above;
 * then runStayOverAction starts Rolls, which times each roll itself and finally sets the status to
 * Over. The rings strike on their own routines through Update, and WillExit stops them.
 */
namespace Game.Battle;

/// <summary>The drummer comes down beside the hero, and then drums several rings within one marked circle.</summary>
public sealed class Foe28Attack3 : Foe28BaseBlinkAttack
{
    public new Foe28Attack3Config config => (Foe28Attack3Config)base.config;

    private DrumRings Rings => field ??= new DrumRings(this);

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

    public override void runBlinkPrepareAction() => Clock.Start(Blink.Vanish(anime: "atkpre4"));

    public override void runBlinkStayAction()
    {
        enemy.visible = false;
        base.runBlinkStayAction();
    }

    public override void eventAtkTrigger()
    {
        // The same event serves two phases. In the Stay status it belongs to the strike from
        // above; during the rolls the rings do the hurting, and it only advances the cooldown.
        if (status == FoeAttackStatus.Stay)
            base.eventAtkTrigger();
        else
            enemyData.addCooldownIndex();
    }

    /// <summary>
    /// An empty entry still gives one roll.
    /// </summary>
    public override void runStayOverAction() => Perform(Rolls(Math.Max(config.seq.getRandomOne()!.Count, 1)));

    private IEnumerable<AttackStep> Rolls(int count)
    {
        for (var roll = 0; roll < count; roll++)
        {
            yield return Rings.WindUp(config.Rings, roll, FoeRangeType.hollowPart, config.circleRange);
            resetHurtId();
            GameSoundManager.playSFX("MonsterAttack", 1);
            enemy.disableHitFlyByState = true;
            var length = Play(config.atkNames.AtOrLast(roll, ""));
            // With an animation of 1.2 seconds and an atkTime of 0.8, the next roll begins winding
            // up after 0.8. The last roll plays to its end.
            yield return roll + 1 < count ? Math.Min(config.atkTimes.AtOrLast(roll), length) : length;
        }

        status = FoeAttackStatus.Over;
    }
}
