/*
 * Fills one row for each tier in the order of the configuration. The row index marks the player's
 * tier and also selects the rewards, so this order has to agree with pvpChapterIndex and
 * getPvpTrialReward.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>Lists the arena's tiers, with their required scores and the rewards of a run.</summary>
public sealed class PvpTrialRewardInfoWindow : PopupWindow<PvpTrialRewardInfoMainNode, PvpTrialRewardInfoNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        var arena = educationData.pvpTrialDataRoot!;
        viewNode.closeButton.Clicked.Add(CloseBtnEvent);
        viewNode.list.Fill(arena.config.pvpTiers, (PvpTrialRewardInfoCellNode cell, ChapterPvpTierConfig tier, int index) =>
        {
            cell.tierTitle.Text = LocalizedUtils.StringForKey(tier.name);
            cell.tierScoreLabel.Text = LocalizedUtils.Format("{0:0}分", tier.displayMin);
            cell.tierIcon.Url = tier.iconUrl;
            cell.current.SelectedIndex = index == arena.pvpChapterIndex ? 1 : 0;
            cell.reload(educationData.getPvpTrialReward(index));
        });
        // The layout is forced before scrolling, because the rows were only just filled and the
        // scroll target depends on their positions.
        viewNode.list.LayoutNow();
        viewNode.list.ScrollToItem(arena.pvpChapterIndex);
    }
}
