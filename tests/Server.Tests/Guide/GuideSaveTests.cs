/*
 * Plays guides of the tutorial with the real server and ends the program in the middle of them, to
 * see whether a guide runs again and what the player still owns. Pass makes a new profile and
 * records its stages without fighting them, and ReachTheChest builds on it for the two chest
 * tests. FollowGuide then takes the guide to a chosen step, and ComeBack or KillAndComeBack starts
 * the same profile again.
 */
namespace Server.Tests.Guide;

/// <summary>The tutorial with the server: the first chest, and what a restart leaves of a guide.</summary>
public sealed class GuideSaveTests : GameTest
{
    [Fact]
    public void The_first_chest_gives_a_weapon_that_he_is_led_to_wear()
    {
        ReachTheChest();
        FollowGuide(GuideId.Chest);
        PlayUntil(() => Top != null);
        Play(2);
        Tap("confirmBtn");
        FollowGuide(GuideId.BetterWeapon);
        Assert.Contains(Hub.heroData.suitList, suit => suit.weapon?.config.id == Guide25Trigger.BetterWeapon);
    }

    [Fact]
    public void The_key_is_given_once_although_the_guide_is_cut_short()
    {
        ReachTheChest();
        FollowGuide(GuideId.Chest, untilStep: 1);
        ComeBack();
        Play(3);
        // The restart neither resumes the guide nor gives a second key, and the guide for the
        // better weapon counts as complete although he has not followed it.
        Assert.Equal((null, 1), (RunningGuide, Hub.resourceCount(Resource.Key2)));
        Assert.True(Hub.hasCompleteGuide(GuideId.BetterWeapon));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Who_leaves_during_the_strikes_is_shown_them_again(int step)
    {
        FollowsGuides = true;
        Launch("new");
        FollowGuide(GuideId.Strikes, untilStep: step);
        ComeBack();
        FollowGuide(GuideId.Strikes, untilStep: 0);
        Assert.Equal(0, RunningGuide!.stepIndex);
        FollowGuide(GuideId.Strikes);
        ComeBack();
        Play(2);
        Assert.Null(RunningGuide);
    }

    /// <summary>These buy or change something on their way, so each new start finds another game than the one before.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(4)]
    [InlineData(12)]
    [InlineData(19)]
    [InlineData(24)]
    public void Killed_at_any_step_he_gets_his_game_back_and_the_guide_again(int id)
    {
        Pass(stages: 62);
        Give("gold", 1000);
        Give("iron", 1000);
        Give("contribution", 100);
        KeepGuides(id);
        Play(2);
        // Each round kills the program one step later, first at step 0, then at step 1, until the
        // guide counts as complete.
        for (var step = 0; !Hub.hasCompleteGuide(id); step++)
        {
            // Fails once step exceeds the guide's number of steps, so a guide that never completes
            // can't keep the loop running.
            Assert.InRange(step, 0, Hub.guideDataRoot.getData(id)!.stepList.Count);
            PlayUntil(() =>
            {
                Popups.HideAllWindow();
                GuideDataHandler.PostNotification($"Guide{id}CheckNotification");
                return RunningGuide != null;
            });
            FollowGuide(id, untilStep: step);
            Play(0.1);
            KillAndComeBack();
            // Either the guide has started again, or no overlay is visible and the game isn't
            // paused, as after a completed guide.
            PlayUntil(() =>
            {
                Popups.HideAllWindow();
                return RunningGuide != null || !Overlay.Visible && !Main.paused;
            });
        }
    }

    private void Pass(int stages)
    {
        Launch("new");
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        for (var passed = 1; passed <= stages; passed++)
            Hub.chapterData!.updateParams(passed);
        Give("equipment2", 1);
        Hub.equipEquipment(Hub.equipmentDataRoot.getData(Guide25Trigger.FirstWeapon)!.instanceDatas[0]);
        Popups.clearOption();
    }

    private void ReachTheChest()
    {
        Pass(stages: 40);
        KeepGuides(GuideId.Chest, GuideId.BetterWeapon);
        GuideDataHandler.PostNotification(GuideNotification.Guide18CheckNotification);
    }
}
