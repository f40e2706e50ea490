/*
 * Shows the gem and the VIP rewards of an event in two lists that share one row class. Each reload
 * overload passes its own claim, store page and text to the generic Show, which attaches the
 * handlers and redraws the row when the count or the status changes.
 */
using EducationUI;
using StoreUI;

namespace BW2HDUI;

/// <summary>The merchant's slate: extra rewards for gem packs, and rewards for VIP points.</summary>
public sealed partial class BW2HDTaskNode : EventPage<HDData>
{
    protected override void Show()
    {
        var content = Event.currData!;
        // The keys must be those under which HDRechargeSection.Watch registers the two tabs.
        Scope.BindBadge(content.redPointGemRewardTabKey, gemTabBtn.redPointStatus);
        Scope.BindBadge(content.redPointVipRewardTabKey, vipTabBtn.redPointStatus);
        gemList.Fill(content.gemRewardList, (BW2HDTaskCellNode row, HDGemRewardData reward) => row.reload(educationNode, Event, reward));
        taskList.Fill(content.vipRewardList, (BW2HDTaskCellNode row, HDVipRewardData reward) => row.reload(educationNode, Event, reward));
        // Opens on the VIP tab if a reward can be claimed there, even when a gem reward is ready
        // too.
        if (content.vipRewardList.Exists(static reward => reward.status == HDClaimStatus.Complete))
            page.SelectedPage = "vip";
    }
}

/// <summary>A line on the slate.</summary>
public sealed partial class BW2HDTaskCellNode
{
    private const string Stress = "#FFD34D";

    private static string DuringRun => StringConvert.colorString(LocalizedUtils.StringForKey("活动期间"), Stress);

    /// <summary>
    /// The remaining number falls with each counted purchase, not with each claim: with a limit of
    /// 3, one purchase shows 2/3 even before its reward is claimed.
    /// </summary>
    public void reload(EducationNode educationNode, HDData hdData, HDGemRewardData reward) => Show(
        educationNode, reward, StoreMainNode.ShopPageIndex, () => educationNode.mainData.claimGemReward(reward, hdData),
        () => DuringRun + reward.desc
            + LocalizedUtils.Format("(剩余{0}/{1})", IntConvert.colorString(reward.remainCount, Stress), reward.config.limit));

    /// <summary>
    /// The count goes on rising past the goal, so it is capped for display: 120 points of 100 show
    /// as 100/100. A goal of 0 gets the login text instead.
    /// </summary>
    public void reload(EducationNode educationNode, HDData hdData, HDVipRewardData reward) => Show(
        educationNode, reward, StoreMainNode.PackPageIndex, () => educationNode.mainData.claimVipReward(reward, hdData),
        () => reward.config.count is > 0 and var needed
            ? $"{DuringRun}{reward.desc}({IntConvert.colorString(Math.Min(reward.count, needed), Stress)}/{needed})"
            : LocalizedUtils.StringForKey("活动期间登录即可领取"));

    /// <summary>
    /// The text comes as a function because it contains counts that change while the row is shown;
    /// reloadView calls it anew each time.
    /// </summary>
    private void Show<TConfig>(
        EducationNode main, HDClaimData<TConfig> reward, int storePage, Func<SimpleRewardListConfig?> claim, Func<string> describe)
        where TConfig : HDClaimConfig, new()
    {
        Scope.Renew(main);
        Scope.Listen(reward, it =>
        {
            it.countChangeEvent += reloadView;
            it.statusChangeEvent += reloadView;
        });
        // Both clicks are bound through the renewed scope, as the store page and the claim belong
        // to the reward of this call.
        Scope.On(goBtn.Clicked, () => main.LeaveForStore(storePage));
        Scope.On(btn.Clicked, () =>
        {
            // The claim returns null unless the reward is ready, so a click in another state opens
            // nothing.
            if (claim() is { } given)
                PopupManager.Instance.ShowWindow(new RewardWindow(given));
        });
        reloadView();

        void reloadView()
        {
            (descLabel.Text, status.SelectedIndex) = (describe(), (int)reward.status);
            // A gem reward gets this status only when its last allowed extra is claimed; before
            // that, a claim takes it back to None or Complete.
            rewardItemList.FillRewards(reward.reward, reward.status == HDClaimStatus.Claim);
        }
    }
}
