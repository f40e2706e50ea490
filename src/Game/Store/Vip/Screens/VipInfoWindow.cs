/*
 * Fills a list with brief perk texts once, in OnInit, from perks given directly or drawn from
 * reward sources. The button leads on to VipWindow.
 */
using VipUI;

namespace Game.Store;

/// <summary>Lists the perks that affect the current screen, with a button to all others.</summary>
public sealed class VipInfoWindow(List<VipSkillConfig> skillList) : BattleWindow<VipInfoMainNode, VipInfoNode>
{
    /// <summary>
    /// OfType drops the sources without a VIP perk, and Distinct lists a perk behind several
    /// sources once.
    /// </summary>
    public VipInfoWindow(List<SimpleRewardSource> sourceList)
        : this([.. sourceList.Select(static source => source.skillConfig).OfType<VipSkillConfig>().Distinct()]) { }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.titleLabel.Text = LocalizedUtils.Format("VIP{0}特权", educationData.vipDataRoot.level);
        viewNode.list.Fill(skillList, static (VipSkillCellLabel row, VipSkillConfig perk) =>
            (row.Text, row.Icon) = (perk.briefDesc, perk.Words?.Icon ?? ""));
        viewNode.btn.Clicked.Add(() =>
        {
            if (educationNode.checkRewardChannelFobbiden(RewardChannel.Vip))
                return;

            // Set before closing, so that the successor is known by then.
            nextWindow = new VipWindow();
            CloseBtnEvent();
        });
    }
}
