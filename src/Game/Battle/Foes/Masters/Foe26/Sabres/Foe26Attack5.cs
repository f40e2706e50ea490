/*
 * Runs dash, optional feint, wind-up and cut in a loop until the attack count is used up. The
 * steps of the base class do the moving and striking; this class picks the place, times and
 * animations for each turn. Strike raises _currentCount, which ends the loop.
 */
namespace Game.Battle;

/// <summary>The escort chief dashes before each cut. Sometimes that is a feint, and he cuts from the hero's other side.</summary>
public sealed class Foe26Attack5 : Foe26BaseDashAttack
{
    private const float FeintTime = 0.3f;

    public new Foe26Attack5Config config => (Foe26Attack5Config)base.config;

    public override void eventAtkTrigger()
    {
        base.eventAtkTrigger();
        warningObject.hideWarning();
    }

    protected override IEnumerable<AttackStep> Steps()
    {
        do
        {
            // Read once per round, so that place, times and animations belong to the same turn.
            var turn = _currentCount;
            var offset = config.pos.Picked(config.select, turn) * new Vector2(Shots.OwnSide, 1);
            yield return AttackStep.Of(Dash(offset));
            if (config.fakeMove > FloatConvert.toCCRandom01(1))
                yield return AttackStep.Of(Feint(offset));
            yield return WindUpAhead(
                config.prepareNames.Cycled(turn, ""), config.prepareTimes.AtOrLast(turn), config.warningTimes.AtOrLast(turn));
            yield return AttackStep.Of(Strike(config.atkNames.Cycled(turn, "")));
        }
        while (!attackCountOver);

        runOverAction();
    }

    private IEnumerable<AttackStep> Feint(Vector2 offset)
    {
        enemy.resetDirection();
        enemy.playHoldAnime();
        yield return FeintTime;
        enemy.resetDirection();
        // Only X changes sign: an offset of (2, 1) becomes (-2, 1).
        yield return AttackStep.Of(Dash(offset with { X = -offset.X }));
    }
}
