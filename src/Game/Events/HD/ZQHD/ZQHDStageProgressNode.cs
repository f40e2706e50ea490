/*
 * Shows one milestone's threshold and reward and keeps its look in step with its status. The view
 * is set once at the end of reload, then again on each unlock or claim event; a claim goes through
 * the hub, and the window shows what the hub returned.
 */
using EducationUI;

namespace ZQHDUI;

/// <summary>A milestone. A tap claims it once it is reached; before that, it tells what the reward is.</summary>
public sealed partial class ZQHDStageProgressNode
{
    public void reload(EducationNode educationNode, HDData hdData, HDStageData stageData)
    {
        Scope.Renew(educationNode);
        countLabel.Text = $"{stageData.config.count}";
        // Only the first offered reward is shown, so the list must not be empty.
        itemNode.reload(educationNode.mainData.Offered(stageData.config.reward, stageData.status == HDStageStatus.Claim)[0]);
        Scope.Listen(stageData, it =>
        {
            it.unlockAction += reloadView;
            it.claimAction += _ => reloadView();
        });
        Scope.On(Clicked, Claim);
        reloadView();

        void reloadView()
        {
            status.SelectedPage =
                stageData.status switch { HDStageStatus.Lock => "lock", HDStageStatus.Unlock => "unlock", _ => "claimed" };
            // While locked, the item takes the tap and can show its details; later the tap is left
            // to the node, which claims.
            itemNode.Touchable = stageData.status == HDStageStatus.Lock;
        }

        void Claim()
        {
            if (stageData.status != HDStageStatus.Unlock)
                return;

            var given = educationNode.mainData.claimStageReward(stageData, hdData);
            PopupManager.Instance.ShowWindow(new RewardWindow(given) { showName = true, bgType = RewardWindowBgType.ZQHD });
        }
    }
}
