namespace Server.Tests;

/// <summary>Raids and ruins of a player without friends, across the end of the program.</summary>
public sealed class TourVisitTests : GameTest
{
    [Theory]
    [InlineData(TourRewardType.rob)]
    [InlineData(TourRewardType.ruin)]
    public void A_visit_left_open_returns_as_it_was_and_pays_once(TourRewardType kind)
    {
        LaunchAs(SamplePlayer.Mid);
        var place = Hub.tourDataRoot.dataList.FindIndex(static cell => cell.type == TourRewardType.social);
        var cell = Hub.tourDataRoot.dataList[place];
        cell.rewardData.rewardPool.Add(Hub.tourConfigRoot.reward.Values.First(reward => reward.type == kind).id);
        Hub.addTourDiceStep(place);
        PlayUntil(() => cell.friend.IsChosen);
        var (drawn, silver) = ((cell.robId, cell.step, cell.friend.userName), Hub.totalLGPoint);
        var loot = 125 * cell.rate * (cell.diceRewardData!.config.rob?.getRobProbConfig(cell.robId)!.rate ?? 1);
        Play(1);

        ComeBack(TimeSpan.FromMinutes(1));
        cell = Hub.getCurTourData()!;
        Assert.Equal((drawn, silver), ((cell.robId, cell.step, cell.friend.userName), Hub.totalLGPoint));
        Tap("tabBtn3");
        Open<TourEventWindow>();
        Tap("btn1");
        Open<RewardWindow>();

        ComeBack(TimeSpan.FromMinutes(1));
        Assert.Equal((null, silver + loot), (Hub.getCurTourData(), Hub.totalLGPoint));
    }
}
