using Messages;

namespace RankUI;

/// <summary>The reward for a range of places, or for a tier.</summary>
public partial class RankRewardInfoCellNode
{
    /// <param name="tier">Null for a range of places.</param>
    public void reload(RankGetRuleRewardModel rule, ChapterPvpTierConfig? tier, bool isReached)
    {
        reload(rule.Rewards.ToRewardList());
        if (tier == null)
        {
            ShowPlaces(rule.Begin, rule.End, isReached);
            return;
        }

        (type.SelectedPage, current.SelectedIndex) = ("tier", isReached ? 1 : 0);
        tierIcon.Url = tier.iconUrl;
        tierTitle.Text = LocalizedUtils.StringForKey(tier.name);
        tierScoreLabel.Text = LocalizedUtils.Format("{0:0}分", tier.displayMin);
    }

    /// <param name="end">Below 0 for all places from <paramref name="begin"/> on.</param>
    public void ShowPlaces(int begin, int end, bool isOwn)
    {
        (type.SelectedPage, current.SelectedIndex) = ("rank", isOwn ? 1 : 0);
        medal.reload(begin);
        title.Text = begin == end ? LocalizedUtils.Format("第{0}名", begin)
            : end < 0 ? LocalizedUtils.Format("第{0}+名:", begin)
            : LocalizedUtils.Format("第{0}-{1}名:", begin, end);
    }

    public void reload(SimpleRewardListConfig rewards) =>
        rewardList.FillRewards(rewards);
}
