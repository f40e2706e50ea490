/*
 * Goes through stages 1 to 200 and plays each one that brings a kind from Bouts.Cousins for the
 * first time. Begin jumps to the stage and waits until a foe is there, SecondsFor plays it on auto
 * attack, and SetAttack keeps the hero's strength in step with the stage. A separate test holds
 * the hero still and looks for a bullet that has gathered five marks.
 */
namespace Game.Tests.Battle;

/// <summary>No cousin holds up the road: a hero of the usual strength, left to himself, gets through the stage of each.</summary>
public sealed class CousinRoadTests : BattleTest
{
    private const int LastStage = 200;
    private const int LongestStage = 90;

    /// <summary>So many of his plain blows fell the most common foe.</summary>
    private const double BlowsForABandit = 5;

    public CousinRoadTests() => EnterAs(SamplePlayer.New);

    [Fact]
    public void Each_is_met_first_in_a_group_of_its_own_and_beaten()
    {
        var sent = new HashSet<int>();
        var slow = new List<string>();
        for (var stage = 1; stage <= LastStage; stage++)
        {
            var groups = Fight.chapterConfig!.stage[stage - 1].con!.groupConfigs
                .Select(group => group.timelineConfigs.SelectMany(lines => lines).SelectMany(line => line.foe).ToHashSet()).ToList();
            // The filter changes sent: Add is true only for a kind not met before, so a cousin
            // that returns later is not fresh again. ToList runs it once; a second pass would find
            // nothing.
            var fresh = groups.SelectMany(kinds => kinds).Where(kind => Bouts.Cousins.Contains(kind) && sent.Add(kind)).ToList();
            if (fresh.Count == 0)
                continue;

            Assert.True(groups[0].SetEquals(fresh), $"stage {stage} brings a new cousin among others");
            // Reaching the limit means that the hero is still in this stage, so the foes listed
            // are the ones that hold him up.
            if (SecondsFor(stage) >= LongestStage)
                slow.Add($"{stage}: {string.Join(", ", Foes.Select(foe => $"{foe.foeConfig.id} in {foe.currentState?.stateType}"))}");
        }

        Assert.True(slow.Count == 0, string.Join('\n', slow));
        Assert.Empty(Bouts.Cousins.Except(CousinTests.Called).Except(sent));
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

    /// <summary>The hero can't die in it.</summary>
    private static void Begin(int stage)
    {
        DevSteps.GoToStage(stage);
        PlayUntil(() => Main.curStage == stage - 1 && Fight.canAttack && Units.activeUnits(UnitGroup.Foe).Any());
        Hero.healthIns.changeMaxHealth(1e9);
        Hero.healthIns.recover();
    }

    /// <summary>With whatever the road has given or lent him.</summary>
    private static void SetAttack(double attack)
    {
        // Attack is taken as linear in the base value, so two probes are enough. If base 0 gives
        // 30 and base 1 gives 32, a wanted 130 needs (130 - 30) / (32 - 30) = 50. The last call is
        // made only to leave that base value set.
        var (none, one) = (AttackAt(0), AttackAt(1));
        AttackAt((attack - none) / (one - none));

        static double AttackAt(double own)
        {
            Hero.healthIns.attackObj.setBaseValue(own);
            return Hero.healthIns.attack;
        }
    }

    private static double SecondsFor(int stage)
    {
        Begin(stage);
        var difficulty = Fight.stageObj.difficulty!;
        var seconds = 0.0;
        for (; seconds < LongestStage && Main.curStage == stage - 1; seconds += 0.25)
        {
            // Set anew every quarter of a second, because what the road gives him changes the sum.
            // A health rate of 2 asks for 500 * 2 / 5 = 200.
            SetAttack(500 * difficulty.healthRate / BlowsForABandit);
            Fight.autoAttacking |= Fight.canAttack;
            Play(0.25, framesPerSecond: 28);
        }

        return seconds;
    }
}
