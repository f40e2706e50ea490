/*
 * Draws the number of strikes once per attack, then winds up and warns anew for each, with times
 * looked up by strike index.
 */
namespace Game.Battle;

/// <summary>A random number of strikes in an uneven rhythm, each with a warning of its own.</summary>
public class FoeMulAttack : FoeBombAttack
{
    public new FoeMulAttackConfig config => (FoeMulAttackConfig)base.config;

    protected override bool WindsUpAgain => true;

    public override void prepare()
    {
        // Both ends are possible: count1 2 and count 4 give 2, 3 or 4 strikes.
        _atkCount = config.count1 + IntConvert.toCCRandomIndex(config.count - config.count1 + 1);
        base.prepare();
    }

    public override void runPrepareAction()
    {
        BeginWindUp();
        WindUp(Of(config.prepareTimes));
        WarnAhead(Capped(Of(config.warningTimes)), attackRange);
    }

    public override void runAtkAction()
    {
        BeginStrike();
        // The last strike keeps the clock as BeginStrike left it; atkTime only paces strikes that
        // have a successor.
        if (!attackCountOver)
            Clock.Start(config.atkTime);
    }

    /// <summary>
    /// With two entries, index 3 reads entry 1; an empty list gives 0.
    /// </summary>
    private float Of(List<float> times) => times.Count == 0 ? 0 : times[_currentCount % times.Count];
}
