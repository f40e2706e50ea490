/*
 * Runs two series of shots around a blink. FirstSeries plays while the drummer is invisible, and
 * ends his absence by setting skillStatus to Over. SecondSeries starts with the wind-up and runs
 * beside the base class's own actions, so Rest has to wait for it before the attack may end.
 */
namespace Game.Battle;

/// <summary>Things fall on the hero while the drummer is away, and again when he has come down beside the hero.</summary>
public sealed class Foe28Attack4 : Foe28BaseBlinkAttack
{
    private const float RestTime = 0.5f;

    /// <summary>
    /// Kept so that Rest can tell whether the shots still run. Null counts as finished.
    /// </summary>
    private AttackRoutine? secondSeries;

    public new Foe28Attack4Config config => (Foe28Attack4Config)base.config;

    protected override int CountedBlinks => 2;

    public override void runBlinkPrepareAction() => Clock.Start(Blink.Vanish(config.disappearTime));

    public override void runBlinkStayAction() => Perform(FirstSeries());

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        secondSeries = Perform(SecondSeries());
    }

    public override void runStayOverAction() => Perform(Rest());

    private IEnumerable<AttackStep> FirstSeries()
    {
        enemy.visible = false;
        yield return AttackStep.Series(
            config.bulletConfig.Count, config.interval, turn => createBullet(config.bulletConfig, turn));
        skillStatus = FoeBlinkAttackStatus.Over;
    }

    private IEnumerable<AttackStep> SecondSeries()
    {
        for (var turn = 0; turn < config.bullet1Config.Count; turn++)
        {
            // The wait comes before each shot, the first included: an interval of 0.4 puts them at
            // 0.4, 0.8 and so on after the wind-up begins.
            yield return config.interval;
            createBullet(config.bullet1Config, turn);
        }
    }

    private IEnumerable<AttackStep> Rest()
    {
        enemy.playHoldAnime();
        // Has no real time limit, so the attack lasts as long as the series does. The rest is
        // added after that.
        yield return AttackStep.Until(() => secondSeries is not { IsRunning: true }, float.MaxValue);
        yield return RestTime;
        status = FoeAttackStatus.Over;
    }

    /// <summary>
    /// The turn picks both the bullet and its animation, and must be a valid index into the series.
    /// </summary>
    private void createBullet(List<BulletConfig?> series, int turn) =>
        Shots.Put(series[turn]!, Shots.TargetFoot, shot => shot.ani = Foe28Bullet.AnimeOf(turn));
}
