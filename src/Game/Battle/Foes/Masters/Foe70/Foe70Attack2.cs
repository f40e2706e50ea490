/*
 * Fills a flask while the foe drinks, then hands over to the inherited lunges with the settings
 * that the flask has earned. Drink runs the phase and starts ThrowBowls beside it, while Spill,
 * called on each hit, lowers the same curDrunk. Setting combo ends the phase: from then on Spill
 * ignores hits, and Combo and attackRate read the chosen settings.
 */
namespace Game.Battle;

/// <summary>
/// The drinker first drinks, and throws his empty bowls. Hits spill some of the drink. If his flask fills up, the series of
/// lunges that follows is the drunk one. If he is interrupted while he drinks, his next attack goes on with the same flask.
/// </summary>
public sealed class Foe70Attack2 : Foe70Attack1
{
    /// <summary>Seconds within which several hits count as one.</summary>
    private const float SpillInterval = 0.15f;

    private const int BlowsForJars = 6;

    private FlaskGauge? gauge;
    private Foe70Attack1Config? combo;
    private float curDrunk;
    /// <summary>
    /// Above 0 only when a drink was broken off; Drink then keeps curDrunk and goes on for the
    /// seconds left.
    /// </summary>
    private float drinkLeft;
    private float attackCooldown;
    /// <summary>
    /// Counted hits since the last jars. Drink doesn't reset it, so it carries over from one drink
    /// to the next.
    /// </summary>
    private int currentAttackCount;

    public Foe70Attack2Config skillConfig => (Foe70Attack2Config)config;

    public string iconUrl => "ui://EducationUI/drunkIcon";

    public bool IsDrunk => curDrunk >= skillConfig.maxDrunk;

    public override double attackRate => (enemy.attackRate + 1) * (combo ?? config).attackRate;

    protected override Foe70Attack1Config Combo => combo ?? skillConfig.normal;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.unitOnAttackedEvent += Spill;
        enemy.disableHitFlyByState = true;
    }

    public override void WillExit(State? next, bool disposed)
    {
        enemy.unitOnAttackedEvent -= Spill;
        gauge?.Dispose();
        gauge = null;
        base.WillExit(next, disposed);
    }

    public override void prepare() => Perform(Drink());

    private IEnumerable<AttackStep> Drink()
    {
        if (drinkLeft <= 0)
            (curDrunk, drinkLeft) = (0, skillConfig.drinkTime);
        (combo, attackCooldown, gauge) = (null, 0, new FlaskGauge(enemy));
        enemy.playAnime("drink", true);
        var bowls = Perform(ThrowBowls());
        // The limit is read once, here; drinkLeft is counted down only so that an interrupted
        // drink knows what remains.
        yield return AttackStep.Until(() => IsDrunk, drinkLeft, dt =>
        {
            drinkLeft -= dt;
            attackCooldown -= dt;
            // With a drunkGain of 10 and a drinkInterval of 0.5, the flask gains 20 a second.
            curDrunk += skillConfig.drunkGain / skillConfig.drinkInterval * dt;
            gauge.Show(curDrunk, skillConfig.maxDrunk);
        });
        drinkLeft = 0;
        // ThrowBowls has no end of its own while a bowl is configured.
        bowls.Stop();
        gauge.End(bursts: IsDrunk);
        if (IsDrunk)
            enemy.textObject.addText("foeSplit", LocalizedUtils.StringForKey("[color=#ff7f00]醉酒狂暴[/color]"), 1.5f);
        // Must be chosen before the status changes, as the phases that follow take their settings
        // from it.
        combo = IsDrunk ? skillConfig.drunk : skillConfig.normal;
        status = FoeAttackStatus.Prepare;
    }

    private IEnumerable<AttackStep> ThrowBowls()
    {
        for (var bowl = 0; skillConfig.bulletConfig is { } con; bowl++)
        {
            // Past the end of the list the last interval repeats: 0.5 and 1 give bowls at 0.5, 1.5
            // and 2.5 seconds. A last interval of 0 would never let time pass, which is why the
            // settings forbid it.
            yield return skillConfig.bulletInterval.AtOrLast(bowl);
            Shots.Lob(con, Shots.TargetWithin(config.range));
        }
    }

    private void Spill(Unit attacker, UnitHurtParameters hit)
    {
        if (combo != null || attackCooldown > 0)
            return;

        // Ignored hits don't extend the interval: of hits at 0, 0.1 and 0.2 seconds, the first and
        // third count.
        attackCooldown = SpillInterval;
        curDrunk = Math.Max(curDrunk - skillConfig.drunkLose, 0);
        if (++currentAttackCount < BlowsForJars)
            return;

        currentAttackCount = 0;
        if (skillConfig.bullet1Config is not { } con)
            return;

        // Without a target, the jars go to a point at full range in a random direction.
        var middle = attackTarget == null ? enemy.footCenter + AnyWay() * config.range : Shots.TargetWithin(config.range);
        for (int jar = 0, jars = IC.GetRandom(2, 3); jar < jars; jar++)
            Shots.Lob(con, jar == 0 ? middle : middle + AnyWay() * (1 + FloatConvert.toCCRandom01(1)));

        static Vector2 AnyWay() => FloatConvert.toV2(FloatConvert.toCCRandom01(MathF.Tau));
    }
}
