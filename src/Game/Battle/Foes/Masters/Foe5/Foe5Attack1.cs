/*
 * Drops two series of rulers, the first while the foe is gone and the second alongside his wind-up
 * and strike. WhileAway ends the hidden phase once its series is through, runPrepareAction starts
 * the second series as a separate routine, and Rest holds the attack open until secondSeries has
 * finished.
 */
namespace Game.Battle;

/// <summary>
/// The tutor's roll call: rulers fall on the hero while the tutor is away, and more while he appears and strikes.
/// </summary>
public sealed class Foe5Attack1 : Foe5BaseBlinkAttack
{
    private const float RestTime = 0.5f;

    private AttackRoutine? secondSeries;

    public new TwoSeriesConfig config => (TwoSeriesConfig)base.config;

    public override void runBlinkStayAction() => Perform(WhileAway());

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        secondSeries = Perform(WhileStriking());
    }

    public override void runStayOverAction() => Perform(Rest());

    private IEnumerable<AttackStep> WhileAway()
    {
        yield return AttackStep.Series(config.bulletConfig.Count, config.interval, index => createBullet(config.bulletConfig, index));
        skillStatus = FoeBlinkAttackStatus.Over;
    }

    private IEnumerable<AttackStep> WhileStriking()
    {
        for (var index = 0; index < config.bullet1Config.Count; index++)
        {
            yield return config.interval;
            createBullet(config.bullet1Config, index);
        }
    }

    private IEnumerable<AttackStep> Rest()
    {
        enemy.playHoldAnime();
        // Without this wait the attack could be over before a long second series is. A null
        // routine passes at once, and the time limit is in effect none.
        yield return AttackStep.Until(() => secondSeries is not { IsRunning: true }, float.MaxValue);
        yield return RestTime;
        status = FoeAttackStatus.Over;
    }

    private void createBullet(List<BulletConfig?> series, int index) =>
        DropRuler(series[index]!, Shots.TargetFoot, FallAnime(index), attackRate);
}
