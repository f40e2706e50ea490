/*
 * Takes one race through its end, its standings and its pay, and then through later runs that
 * change the prize and clear the count of wins. The constructor enters the week before each test,
 * and Race asks the hub for the data each time it is used. Standings come from RaceHDPreview in
 * place of a server. Rewards are claimed in a window or, when their time has passed, looked for in
 * the mail.
 */
namespace Game.Tests.Events;

/// <summary>What a race pays, and how its prizes and its count of won races turn. The way to it is in the server's tests.</summary>
public sealed class RaceHDTests : GameTest
{
    private const long Group = 9;

    private static RaceHDData Race => Hub.raceHDDataRoot!.getData(1)!;

    public RaceHDTests() => EnterInWeek(2);

    [Theory]
    [InlineData(1, 180, 300, 2)]
    [InlineData(3, 140, 220, 1)]
    [InlineData(10, 100, 170, 0)]
    [InlineData(20, 60, 110, 0)]
    public void Each_place_is_paid_once(int no, int least, int most, int keys)
    {
        Race.unlockRank(Group);
        // The race has to be closed and its standings known before a place is paid. Until the
        // standings arrive, the claim gives null.
        Race.openData!.changeIsOpen(false);
        Hub.closeRaceHD(Race);
        Assert.Null(Hub.raceHDRankClaim(Race)); // nobody knows the place yet
        Hub.updateRaceHDRank(RaceHDPreview.Standings(Race, Group, no));
        var window = Open<RaceHDRankGetRewardWindow>();
        Assert.Equal($"第{no}名", window.viewNode.rankLabel.Text);
        Assert.InRange(Amount(Resource.Gem), least, most);
        Assert.Equal(keys, Amount(Resource.Key2));

        // Opening the window has already claimed the reward, so a second claim gives null and
        // reports an error.
        Assert.Null(Hub.raceHDRankClaim(Race));
        ExpectError("already claimed");

        // Adds up all cells of one resource and gives 0 if there is none, as with the keys from
        // place 10 on.
        double Amount(int resource) => window.viewNode.list.Children.Cast<CommonUI.ItemNode>()
            .Select(cell => cell.rewardCfg!).Where(reward => reward.rewardId == resource).Sum(reward => reward.count);
    }

    [Fact]
    public void A_race_whose_end_the_server_never_told_is_paid_by_mail_before_the_next_one_takes_its_place()
    {
        Race.unlockRank(Group);
        // The standings are in, but nothing closes the race here: only the turns of the calendar
        // can settle it.
        Hub.updateRaceHDRank(RaceHDPreview.Standings(Race, Group, no: 1));
        for (var run = 0; run < 2; run++)
        {
            Skip(TimeSpan.FromDays(21));
            TurnCalendar();
        }

        var letters = Hub.rewardMailData.instanceDatas;
        Assert.Equal(2, Assert.Single(letters, static mail => mail.name == "誰先上山獎勵").rewards["key2"]);
        Assert.Equal(2, letters.Count(static mail => mail.name == "奪魁寶箱")); // his second win still counts for the old chests
    }

    [Fact]
    public void Prizes_take_turns_and_unclaimed_chests_come_by_mail_when_the_count_begins_anew()
    {
        var wins = Race.stageReward;
        Hub.testAddFirstNo(); // with the one that he has won before
        Assert.Equal((2, 1), (wins.firstNoCnt, Race.curWeekReward!.id));
        // With two wins the first chest is paid once, and the third is still out of reach.
        Assert.NotNull(Hub.claimRaceHDStageReward(wins.rewardList[0]));
        Assert.Null(Hub.claimRaceHDStageReward(wins.rewardList[0]));
        Assert.Null(Hub.claimRaceHDStageReward(wins.rewardList[2]));

        // He had three wins when the last reward still took four.
        var later = new RaceHDStageRewardListData();
        later.reloadByData(new() { ["fnc"] = 3 }, wins.config);
        Assert.Equal(RaceHDRewardStageStatus.Unlock, later.rewardList[^1].status);

        Skip(TimeSpan.FromDays(21));
        TurnCalendar();
        // After one run of 21 days the wins stay at 2 while the prize moves from 1 to 2.
        Assert.Equal((2, 2, 2), (wins.firstNoCnt, Race.curWeekReward!.id, Race.period));

        // Three more runs bring the count's end. The chest claimed above must not be in the
        // letter, which holds only the 150 gems not yet taken.
        Skip(TimeSpan.FromDays(63));
        TurnCalendar();
        TurnCalendar();
        Assert.Equal(0, wins.firstNoCnt);
        Assert.All(wins.rewardList, static chest => Assert.Equal(RaceHDRewardStageStatus.Lock, chest.status));
        var letter = Assert.Single(Hub.rewardMailData.instanceDatas, static mail => mail.name == "奪魁寶箱");
        Assert.Equal(150, letter.rewards["gem"]);
    }

    [Fact]
    public void The_window_comes_out_of_its_side_button_and_goes_back_into_it()
    {
        var window = Open(new RaceHDWindow(Race));
        var (page, button) = (window.viewNode, Main.uiNode.raceHDRankBtn);
        window.CloseBtnEvent();
        var last = Vector2.Zero;
        PlayUntil(() =>
        {
            // A disposed page can't be measured, so its middle is noted on every step and the last
            // value before disposal is kept.
            if (!window.IsDisposed)
                last = page.ConvertTo(page.Size / 2, button.Parent!);
            return window.IsDisposed;
        });
        // That value is from shortly before the end of the flight, hence the tolerance of 100.
        Assert.InRange(Vector2.Distance(last, button.Position + button.Size / 2), 0, 100);
    }
}
