using CommonUI;
using RaceHDUI;
using RankUI;

namespace Game.Events;

/// <summary>The rewards for each place of a race. The row with the player's place is marked.</summary>
public sealed class RaceHDRankRewardInfoWindow : PopupWindow<RaceHDRankRewardInfoMainNode, RaceHDRankRewardInfoNode>
{
    private readonly RaceHDData race;

    public RaceHDRankRewardInfoWindow(RaceHDData hdData)
    {
        race = hdData;
        AddPackages("RankUI");
    }

    protected override void OnInit()
    {
        base.OnInit();
        var curNo = educationData.getRaceHDRank(race.curr.rankId)?.List.No ?? -1;
        EventRow.Fill(viewNode.list,
        [
            EventRow.Of<RankRewardTitleNode>(RankRewardTitleNode.URL, static heading =>
            {
                heading.titleLabel.Text = LocalizedUtils.StringForKey("排名奖励");
                heading.textLabel1.Text = LocalizedUtils.StringForKey("排名");
                heading.textLabel2.Text = LocalizedUtils.StringForKey("每日结算奖励");
            }),
            .. race.config.rank.Select((band, place) => EventRow.Of<RankRewardInfoCellNode>(
                RankRewardInfoCellNode.URL, row => Show(row, band, race.curWeekReward?.Reward.ElementAtOrDefault(place), curNo))),
        ]);
    }

    private static void Show(RankRewardInfoCellNode row, RaceHDRankConfig band, RaceHDWeekSingleRewardConfig? week, int curNo)
    {
        row.ShowPlaces(band.beginLevel, band.endLevel, isOwn: band.beginLevel <= curNo && curNo <= band.endLevel);
        row.reload([.. band.rewards, .. week?.reward ?? []]);
        if (row.rewardList.Children.FirstOrDefault() is ItemNode { contentNode: CommonItemNode gems })
            gems.countLabel.Text = $"{ObjectConvert.toMPString(band.minCount)}~{ObjectConvert.toMPString(band.maxCount)}";
    }
}
