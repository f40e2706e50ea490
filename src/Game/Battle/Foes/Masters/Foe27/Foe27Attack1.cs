/*
 * Adds a dash and optional shots to the combo. TakePlace draws the rhythm and sets the velocity
 * once for the whole series, while runPrepareAction starts a new timetable of shots for each
 * wind-up.
 */
namespace Game.Battle;

/// <summary>
/// The impatient master dashes up to the hero for a series of cuts in a random rhythm. Shots may come at set times during each
/// wind-up.
/// </summary>
public sealed class Foe27Attack1 : Foe27BaseComboAttack
{
    private const float ShortestDash = 2;

    private List<int>? _warningSeq;
    private Vector2 velocity;
    private AttackRoutine? timetable;

    public new Foe27Attack1Config config => (Foe27Attack1Config)base.config;

    public override Vector2 speed => velocity;

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        if (config.ignoreHitfly || config.bulletConfig1 != null)
            enemy.disableHitFlyByState = true;
        // Shots still due from the previous wind-up are dropped, so two timetables never overlap.
        timetable?.Stop();
        if (config.bulletConfig1 is { } con)
            timetable = Perform(Shoot(con, config.seq.getRandomOne()!));
    }

    protected override float TakePlace()
    {
        _warningSeq = config.warningSeq.getRandomOne();
        var edge = Shots.TargetFoot + new Vector2(Shots.OwnSide * (attackTarget?.size.X ?? 0) / 2, 0);
        var way = enemy.getMovePosition(edge) - enemy.footCenter;
        // This speed covers the whole way in moveTime: 6 units in 0.5 seconds give 12 per second.
        velocity = way / config.moveTime;
        return way.Length() > ShortestDash ? enemy.playDashAnime() : 0;
    }

    /// <summary>
    /// The rhythm turns a cut into an index for both lists of times. With the rhythm [0, 2], the
    /// second cut takes entry 2 of each. Without a rhythm, the cut itself is the index.
    /// </summary>
    protected override (float WindUp, float Warning) TimesOf(int cut) => _warningSeq?.Cycled(cut) is { } entry
        ? (config.prepareTimes.Cycled(entry), config.warningTimes.Cycled(entry))
        : base.TimesOf(cut);

    private IEnumerable<AttackStep> Shoot(BulletConfig con, List<float> times)
    {
        for (var i = 0; i < times.Count; i++)
        {
            // The times count from the start of the wind-up, but a step waits from the one before.
            // [0.5, 0.8] waits 0.5 and then 0.3 seconds; the first entry has no predecessor and
            // subtracts 0.
            yield return times[i] - times.ElementAtOrDefault(i - 1);
            Shots.Put(con, enemy.footCenter, shot => (shot.targetUnit, shot.attackRate) = (attackTarget, con.attackRate));
        }
    }
}
