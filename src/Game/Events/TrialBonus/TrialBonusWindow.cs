/*
 * Fills the trial bonus page when the window is set up, from the ladder data, the shop products
 * and the purchase method of educationData; the info button opens the rules.
 */
using TrialBonusUI;

namespace Game.Events;

/// <summary>The ladder of the trial bonus.</summary>
public sealed class TrialBonusWindow : BattleWindow<TrialBonusMainNode, TrialBonusNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        var hub = educationData;
        viewNode.titleLabel.Text = LocalizedUtils.StringForKey("试炼宝藏");
        viewNode.page.reload(educationNode, hub.trialBonusDataRoot, hub.trialBonusShopProductConfig, hub.buyTrialBonusLuxuryReward);
        viewNode.infoBtn.Clicked.Add(() => PopupManager.Instance.ShowWindow(new TrialBonusRulePageWindow()));
    }
}
