using Messages;
using RankUI;

namespace Game.Social;

/// <summary>The rewards for each place and each tier. The player's own two rows are marked.</summary>
public sealed class RankRewardInfoWindow(RankData rankData) : PopupWindow<RankRewardInfoMainNode, RankRewardInfoNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        var (own, rules) = (rankData.curr, rankData.Rules);
        var tiers = educationData.pvpTrialDataRoot?.config.pvpTiers ?? [];
        List<Row> rows =
        [
            new Heading("排名奖励", "排名"),
            .. rules.ForPlaces(own.pttId).Select(rule => new Prize(rule, null, rule.HoldsPlace(own.no))),
            rankData.getRuleModel != null ? new Heading("段位奖励", "段位") : new Heading("得分奖励", "得分"),
            .. rules.ForTiers(own.pttId).Zip(tiers, (rule, tier) => new Prize(rule, tier, Reaches(own.count, tier))),
        ];
        viewNode.list.ChooseItem = index => rows[index] is Heading ? RankRewardTitleNode.URL : RankRewardInfoCellNode.URL;
        viewNode.list.Fill(rows, (UIComponent cell, Row row) => Show(cell, row));
    }

    /// <summary>A player without a score is not on the board and gets no tier's reward.</summary>
    private static bool Reaches(double score, ChapterPvpTierConfig tier) => score > 0 && tier.min <= score && score < tier.max;

    private void Show(UIComponent cell, Row row)
    {
        if (row is Prize prize)
        {
            ((RankRewardInfoCellNode)cell).reload(prize.Rule, prize.Tier, prize.IsReached);
            return;
        }

        var (heading, node) = ((Heading)row, (RankRewardTitleNode)cell);
        node.titleLabel.Text = LocalizedUtils.StringForKey(heading.Title);
        node.textLabel1.Text = LocalizedUtils.StringForKey(heading.FirstColumn);
        node.textLabel2.Text = LocalizedUtils.StringForKey(rankData.getRuleModel != null ? "本期结算奖励" : "每周结算奖励");
    }

    private abstract record Row;

    private sealed record Heading(string Title, string FirstColumn) : Row;

    private sealed record Prize(RankGetRuleRewardModel Rule, ChapterPvpTierConfig? Tier, bool IsReached) : Row;
}
