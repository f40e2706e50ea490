using CommonUI;
using Messages;

namespace RankUI;

/// <summary>The reward for a range of places, or for a tier.</summary>
public partial class RankRewardInfoCellNode
{
    /// <param name="tier">None for a range of places.</param>
    public void reload(RankGetRuleRewardModel rule, ChapterPvpTierConfig? tier, bool isReached)
    {
        type.SelectedPage = tier == null ? "rank" : "tier";
        current.SelectedIndex = isReached ? 1 : 0;
        reload(rule.Rewards.ToRewardList());
        if (tier == null)
        {
            medal.reload(rule.Begin);
            title.Text = rule.Begin == rule.End ? LocalizedUtils.Format("第{0}名", rule.Begin)
                : rule.End < 0 ? LocalizedUtils.Format("第{0}+名:", rule.Begin)
                : LocalizedUtils.Format("第{0}-{1}名:", rule.Begin, rule.End);
            return;
        }

        tierIcon.Url = tier.iconUrl;
        tierTitle.Text = LocalizedUtils.StringForKey(tier.name);
        tierScoreLabel.Text = LocalizedUtils.Format("{0:0}分", tier.displayMin);
    }

    public void reload(SimpleRewardListConfig rewards) =>
        rewardList.Fill(rewards, static (ItemNode cell, SimpleRewardConfig reward) => cell.reload(reward));
}
