namespace Game.Tests.Battle;

/// <summary>No foe may stop the player: a hero of normal strength who fights automatically wins the stage of each.</summary>
public sealed class RoadTests : BattleTest
{
    private const int LastStage = 300;
    private const int LongestStage = 90;

    /// <summary>The number of the hero's normal strikes that kill the most common foe.</summary>
    private const double BlowsForABandit = 5;

    public RoadTests() => EnterAs(SamplePlayer.New);

    [Fact]
    public void Each_cousin_is_met_first_in_a_group_of_its_own_and_beaten()
    {
        var sent = new HashSet<int>();
        var slow = new List<string>();
        for (var stage = 1; stage <= LastStage; stage++)
        {
            var groups = GroupsOf(stage);
            var fresh = groups.SelectMany(kinds => kinds).Where(kind => Bouts.Cousins.Contains(kind) && sent.Add(kind)).ToList();
            if (fresh.Count == 0)
                continue;

            Assert.True(groups[0].SetEquals(fresh), $"stage {stage} brings a new cousin among others");
            if (!IsWon(stage))
                slow.Add(Leftovers(stage));
        }

        Assert.True(slow.Count == 0, string.Join('\n', slow));
        Assert.Empty(Bouts.Cousins.Except(CousinTests.Called).Except(sent));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(101)]
    [InlineData(201)]
    public void Each_master_and_each_of_their_lesser_folk_is_beaten(int from)
    {
        var sent = new HashSet<int>();
        var slow = new List<string>();
        for (var stage = 1; stage < from + 100; stage++)
        {
            var fresh = GroupsOf(stage).SelectMany(kinds => kinds).Where(kind => Bouts.AllKinds.Contains(kind) && sent.Add(kind)).ToList();
            if (fresh.Count == 0 || stage < from)
                continue;

            if (!IsWon(stage))
                slow.Add(Leftovers(stage));
        }

        Assert.True(slow.Count == 0, string.Join('\n', slow));
    }

    /// <summary>
    /// The last hundred stages repeat, so a chief who is much stronger than the others would stop the player each time.
    /// </summary>
    [Fact]
    public void The_chiefs_of_the_last_hundred_stages_take_about_as_long()
    {
        var blade = Hub.addEquipmentInstance(3300, "test")!;
        Hub.setSuitSlot(Hub.heroData.suitData!, blade.config.type, blade);
        var bouts = Enumerable.Range(0, 10).Select(static i => LastStage - 90 + 10 * i).ToDictionary(
            static stage => stage,
            static stage => Enumerable.Range(1, 3).Select(seed => SecondsAgainstChief(stage, seed)).Order().ElementAt(1)); // a single bout may be luck

        Assert.True(bouts.Values.Max() <= 2 * bouts.Values.Min(), string.Join(' ', bouts));
    }

    [Fact]
    public void Beyond_its_last_stage_the_road_repeats_its_last_hundred()
    {
        var road = Fight.chapterConfig!;
        Assert.All(
            (int[])[301, 305, 400, 401, 1250],
            stage => Assert.Same(road.stage[200 + (stage - 1) % 100].con, road.getWaveConfig(stage - 1)));
        Assert.Same(road.getWaveConfig(260 - 1), road.getWaveConfig(5600 - 1)); // without the captain who falls into three
        Assert.Same(road.getWaveConfig(299 - 1), road.getWaveConfig(5599 - 1));
    }

    [Theory]
    [InlineData(147)]
    [InlineData(157)]
    [InlineData(167)]
    public void On_the_lake_marks_gather_on_a_hero_who_stands_still_and_burst(int stage)
    {
        Begin(stage);
        Hero.stateMachine.paused = true;
        for (var second = 0; second < 60 && !Units.activeUnits(UnitGroup.FoeBullet).Any(); second++)
            Play(1, framesPerSecond: 30);
        Assert.Contains(Units.activeUnits(UnitGroup.FoeBullet), shot => shot is FoeJQYBBullet { instanceData.jqybSignCount: 5 });
    }

    private static List<HashSet<int>> GroupsOf(int stage) => [.. Fight.chapterConfig!.stage[stage - 1].con!.groupConfigs
        .Select(group => group.timelineConfigs.SelectMany(lines => lines).SelectMany(line => line.foe).ToHashSet())];

    private string Leftovers(int stage) =>
        $"{stage}: {string.Join(", ", Foes.Select(foe => $"{foe.foeConfig.id} in {foe.currentState?.stateType}"))}";

    /// <summary>Starts a stage with a hero who cannot die.</summary>
    private static void Begin(int stage)
    {
        Play(2);
        PlayUntil(() => Fight.canAttack && Hero.currentState is not HeroChangeBg); // he may be on his way to the next place
        DevSteps.GoToStage(stage);
        PlayUntil(() => Main.curStage == stage - 1 && Fight.canAttack && Units.activeUnits(UnitGroup.Foe).Any());
        Hero.healthIns.changeMaxHealth(1e9);
        Hero.healthIns.recover();
    }

    /// <summary>Sets the hero's attack, including what the journey has given or lent him.</summary>
    private static void SetAttack(double attack)
    {
        var (none, one) = (AttackAt(0), AttackAt(1));
        AttackAt((attack - none) / (one - none));

        static double AttackAt(double own)
        {
            Hero.healthIns.attackObj.setBaseValue(own);
            return Hero.healthIns.attack;
        }
    }

    /// <summary>
    /// Fights a chief without a time limit, with a hero who has the usual ratio of attack to health and cannot die.
    /// </summary>
    private static double SecondsAgainstChief(int stage, int seed)
    {
        RandomSync._randomSharedInstance = new Random(seed);
        Begin(stage);
        var (attack, seconds) = (35 * Fight.stageObj.difficulty!.healthRate, 0.0);
        Hero.healthIns.changeMaxHealth(4 * attack);
        for (; Main.curStage == stage - 1 && seconds < 5 * LongestStage; seconds += 0.25)
        {
            SetAttack(attack);
            Hero.healthIns.recover();
            Fight.stageObj.currentTimeLimit = 0;
            Fight.autoAttacking |= Fight.canAttack;
            Play(0.25, framesPerSecond: 28);
        }

        return seconds;
    }

    /// <summary>Whether a hero wins the stage. For one with a time limit he is stronger, since players reach it later.</summary>
    private static bool IsWon(int stage)
    {
        Begin(stage);
        var attack = 500 * Fight.stageObj.difficulty!.healthRate / BlowsForABandit * (stage % 10 == 0 ? 2 : 1);
        for (var seconds = 0.0; seconds < LongestStage && Main.curStage == stage - 1; seconds += 0.25)
        {
            SetAttack(attack);
            Fight.autoAttacking |= Fight.canAttack;
            Play(0.25, framesPerSecond: 28);
        }

        return Main.curStage >= stage;
    }
}
