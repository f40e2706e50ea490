/*
 * Fills a row that offers one unit of the event's resource for watching an ad. The click goes to
 * the ad helper, and its result callback makes the grant through the hub; count events from the
 * daily limit redraw the row.
 */
using EducationUI;

namespace ZQHDUI;

/// <summary>The row that gives a die for a tea break.</summary>
public sealed partial class ZQHDAdsCellNode
{
    public void reload(EducationNode educationNode, HDData hdData)
    {
        Scope.Renew(educationNode);
        var (hub, limit) = (educationNode.mainData, hdData.currData!.freeLimit);
        var freeAdsUtils = Scope.AddAds(AdsScene.SCENE_ZQHD_FREEROLL, playDiceAdsResult);
        rewardItemNode.reload(new SimpleRewardConfig(SimpleRewardType.Resource, hdData.resourceType, 1));
        countLabel.Text = LocalizedUtils.Format("每日仅限{0}次", limit.count);
        Scope.On(btn.Clicked, freeAdsUtils.btnEvent);
        Scope.Listen(limit, it => it.updateCountEvent += _ => reloadView());
        reloadView();

        void reloadView() => status.SelectedPage = limit.remainCount < 1 ? "claimed" : "complete";

        void playDiceAdsResult(bool result)
        {
            // The limit is tested again because it can run out between the click and the result.
            if (!result || limit.remainCount < 1)
                return;

            hub.addDiceFreeAdsCount(hdData);
            hub.addHDCount(1, hdData);
            // This amount repeats the 1 added by addHDCount and the 1 shown in rewardItemNode, so
            // the three must change together.
            educationNode.onClaimReward([new SimpleRewardConfig(SimpleRewardType.Resource, hdData.resourceType, 1)]);
        }
    }
}
