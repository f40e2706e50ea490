/*
 * Takes one reward each from the calendar, the login bonus and both chains of gifts, then checks
 * the four with State. After a kill they must still be taken, and after six weeks they must be
 * open again.
 */
namespace Server.Tests;

public sealed class DailyRewardRunTests : GameTest
{
    [Fact]
    public void The_calendar_the_login_bonus_and_the_rows_of_gifts_keep_what_was_taken_and_are_fresh_for_who_was_away()
    {
        SetWeek(3);
        LaunchAs(SamplePlayer.Late);
        var bonus = Hub.loginBonusDataRoot!;
        PlayUntil(() => bonus.loginDays == 1);
        Assert.NotNull(Hub.claimSignIn(Hub.signInDataRoot!.currData!.currRewardData!));
        Assert.True(Hub.ClaimOnTrack(bonus, bonus.Rows[0], RewardTrack.Free));
        Assert.True(Hub.chainedGiftHDTryBuyPack());
        Hub.chainedGiftHD2ClaimReward(Hub.chainedGiftHD2Data.Head!);
        Play(1);

        KillAndComeBack(); // what was not marked for saving would pay again
        // The model is null until the event's data has come, so State is read only after that.
        PlayUntil(() => Hub.chainedGiftHDData.openData!.model != null);
        Assert.Equal((false, false, 1, 1), State());

        ComeBack(TimeSpan.FromDays(42));
        PlayUntil(() => Hub.chainedGiftHDData.openData!.model != null);
        Play(1);
        Assert.Equal((true, true, 0, 0), State());
        Assert.Equal(1, Hub.loginBonusDataRoot!.loginDays);
    }

    /// <summary>
    /// In order: today's sign-in is open, a login bonus can be claimed, and the positions in the
    /// two chains. Taken reads (false, false, 1, 1), fresh (true, true, 0, 0).
    /// </summary>
    private static (bool, bool, int, int) State() =>
    (
        Hub.signInDataRoot!.IsTodayUnsigned, Hub.loginBonusDataRoot!.anyRewardClaimable(), Hub.chainedGiftHDData.currentUnlockedPackIndex,
        Hub.chainedGiftHD2Data.currentSlotIndex
    );
}
