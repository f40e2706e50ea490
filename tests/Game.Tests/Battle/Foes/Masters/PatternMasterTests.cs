/*
 * Makes a chosen foe use a named attack and checks where, when and in what number its shots
 * appear, or how the attack ends. Begin brings the foe in and passes it to Order, which waits for
 * a moment when the attack can start; tests that need a certain distance call Meet, place the foe
 * and then call Order themselves. From there StepUntil drives the battle until a condition holds,
 * and ShotsUntilOver collects the shots of a whole attack on the way.
 */
namespace Game.Tests.Battle;

/// <summary>Places and times of the shots of the tutor, the child, the captain, the hermit and the porter.</summary>
public sealed class PatternMasterTests : BoutTest
{
    [Fact]
    public void The_tutor_goes_on_with_a_series_that_was_broken_off()
    {
        var tutor = Begin(551, "attack3");
        Assert.True(StepUntil(() => Shots<Foe5Bullet>().Any(ruler => ruler.bulletConfig.id == 5000504), 10));
        Assert.True(tutor.enterStunState(0.2f));
        Step();
        Assert.Empty(Shots<Foe5Bullet>());

        Order(tutor, "attack3");
        // Two shots, both with the id seen before the stun, are all that the second order may
        // bring.
        Assert.Equal([5000504, 5000504], ShotsUntilOver<Foe5Bullet>(tutor).Select(shot => shot.Id));
    }

    [Fact]
    public void The_child_throws_his_whole_pattern_in_volleys()
    {
        var child = Begin(1701, "attack");
        // Shots first seen in the same frame form a volley, so five shots come in three frames.
        Assert.Equal([2, 2, 1], ShotsUntilOver<Foe17Bullet>(child).CountBy(shot => shot.Frame).Select(volley => volley.Value));
    }

    [Theory]
    [InlineData(4, -1)]
    [InlineData(-4, 1)]
    public void The_captains_lines_run_from_his_feet_towards_the_hero(float fromHero, int way)
    {
        var captain = Meet(1951);
        captain.footCenter = Hero.footCenter + new Vector2(fromHero, 0);
        Order(captain, "attack4");
        Assert.True(StepUntil(() => Shots<FoeFallBullet>().Any(), 3));
        var line = Shots<FoeFallBullet>().Select(arrow => arrow.instanceData).OrderBy(shot => shot.warningTime).ToList();
        Assert.Equal([0.8, 0.92, 1.04, 1.16, 1.28], line.Select(shot => Math.Round(shot.warningTime, 2)));
        // Multiplying by way makes both sides comparable: with the captain 4 to the right, the
        // first arrow lies at -1.8 from him and gives 1.8. The steps of 1.8 go on past the hero,
        // whose distance of 4 falls between the second and the third arrow.
        Assert.Equal([1.8, 3.6, 5.4, 7.2, 9], line.Select(shot => Math.Round((shot.pos.X - captain.footCenter.X) * way, 1)));
    }

    [Fact]
    public void The_hermit_leaps_to_his_distance_and_stamps_at_times_counted_from_the_wind_up()
    {
        var hermit = Meet(10350);
        hermit.footCenter = Hero.footCenter + new Vector2(2, 0);
        Order(hermit, "attack");
        var rows = ShotsUntilOver<Foe5Bullet>(hermit).CountBy(shot => shot.Frame).ToList();
        Assert.Equal([4, 5, 4], rows.Select(row => row.Value));
        // The frame numbers are differences within one attack, so the wait before it started
        // doesn't matter.
        Assert.Equal(2.8, (rows[2].Key - rows[0].Key) * FrameTime, 0.1);
        // He began 2 to the right of the hero and must end about 7 away on the same side.
        Assert.Equal(7, hermit.footCenter.X - Hero.footCenter.X, 0.6f);
    }

    [Fact]
    public void The_porter_stays_away_until_his_last_shade_is_gone()
    {
        var porter = Begin(10450, "attack2");
        Assert.True(StepUntil(() => Shots<Foe105Bullet>().Any(), 3));
        // Had he not hidden at all, this wait would end early with his shades still out, and the
        // next check would fail.
        Assert.True(StepUntil(() => !porter.isHidden, 10));
        Assert.Empty(Shots<Foe105Bullet>());
    }

    [Fact]
    public void The_view_stays_with_the_hero_while_a_boss_strikes_from_out_of_sight()
    {
        var view = BattleCameraRig.Create().BattleCamera;
        var porter = Meet(10450);
        Fight.stageObj.addFoe(porter);
        porter.footCenter = Hero.footCenter + new Vector2(10, 0);
        Order(porter, "attack2");
        Assert.True(StepUntil(() => porter.isHidden, 3));
        // The wait ends on either event, his return or a view that leans too far; the check below
        // tells which one it was.
        Assert.True(StepUntil(() => !porter.isHidden || Math.Abs(view.Lean.X) > 2, 10));
        Assert.False(porter.isHidden, "the view looks for him where he was");
    }

    [Fact]
    public void A_hero_who_leaves_the_porters_lane_is_spared()
    {
        var porter = Begin(10410, "attack");
        Assert.True(StepUntil(() => porter.currentState is Foe104Attack { status: FoeAttackStatus.Prepare }, 3));
        // Counting begins in the wind-up, just before the hero steps 2 aside, so earlier hits
        // don't matter.
        var hits = 0;
        Hero.hurtEvent += _ => hits++;
        Hero.footCenter += new Vector2(0, 2);
        Assert.True(StepUntil(() => porter.currentState is not Foe104Attack, 5));
        Assert.Equal(0, hits);
    }

    [Theory]
    [InlineData(550, "attack", 0)]
    [InlineData(2450, "attack", 1)]
    [InlineData(550, "attack2", 2)]
    [InlineData(2451, "attack5", 2)]
    public void An_attack_says_how_many_distances_further_the_next_blink_is(int kind, string key, int further)
    {
        var foe = Begin(kind, key);
        Assert.True(StepUntil(() => foe.currentState is not FoeBaseAttack, 20));
        Assert.Equal(further, foe.otherData.blinkCount);
    }

    [Theory]
    [InlineData(4450, "attack", true)]
    [InlineData(4450, "attack2", false)] // its shots have come with the wind-up
    [InlineData(2650, "attack2", false)] // has no wind-up
    public void A_boss_who_is_thrown_out_of_a_wind_up_begins_again(int kind, string key, bool again)
    {
        var boss = Begin(kind, key);
        // Launch stands behind the state check, so it is tried only during a running attack, and
        // again each frame until it succeeds.
        Assert.True(StepUntil(() => boss.currentState is FoeAttack { status: not FoeAttackStatus.None } && Launch(boss), 5));
        Assert.True(StepUntil(() => boss.currentState is FoeHitFly, 1));
        Assert.True(StepUntil(() => boss.currentState is not FoeHitFly, 9));
        Assert.Equal(again, boss.currentState is FoeBaseAttack);
    }

    /// <summary>
    /// Reads the field anew whenever it is enumerated, so a condition that calls it sees the
    /// current shots.
    /// </summary>
    private static IEnumerable<T> Shots<T>() => Units.activeUnits(UnitGroup.FoeBullet).OfType<T>();

    private Foe Begin(int kind, string key)
    {
        var foe = Meet(kind);
        Order(foe, key);
        return foe;
    }

    private void Order(Foe foe, string key)
    {
        // The attack is requested only while the foe moves, and again each frame until it is
        // accepted. The step afterwards gives it a frame to run before the caller looks.
        Assert.True(StepUntil(() => foe.currentState is FoeBaseMove && foe.enterAttackState(FoeAttackType.Normal, key), 20));
        Step();
    }

    /// <summary>
    /// Lists the shots seen until the foe leaves its attack, with the frame of their first
    /// sighting. Frames count from 1 at the first check, not from the start of the bout.
    /// </summary>
    private List<(int Id, int Frame)> ShotsUntilOver<T>(Foe foe) where T : Bullet
    {
        var (seen, frame) = (new Dictionary<T, (int, int)>(), 0);
        Assert.True(StepUntil(() =>
        {
            frame++;
            // The shot itself is the key, so one that flies for 40 frames is listed once.
            // Collecting before the check for the end includes shots of the last frame.
            foreach (var shot in Shots<T>())
                seen.TryAdd(shot, (shot.bulletConfig.id, frame));
            return foe.currentState is not FoeBaseAttack;
        }, 20));
        return [.. seen.Values];
    }
}
