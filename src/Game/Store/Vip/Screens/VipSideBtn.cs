/*
 * Supplies SideButton with the VIP unlock data, badge key and click action, which opens VipWindow
 * unless the VIP reward channel is blocked. The text follows upgradeEvent.
 */
namespace EducationUI;

/// <summary>Shows the VIP level. It is in no column.</summary>
public partial class VipSideBtn : SideButton
{
    protected override UnlockSystemData? unlockData => educationData.unlockSystemDataRoot.vipUnlockData;

    protected override string redPointKey => VipBadges.Key;

    private static VipDataRoot Levels => VipDataHandler.Instance.dataRoot;

    public override void reload(EducationNode educationNode)
    {
        base.reload(educationNode);
        Scope.Listen(Levels, it => it.upgradeEvent += ShowLevel);
        // The event reports only later changes, so the present level is written once here.
        ShowLevel();
    }

    protected override void onClickAction()
    {
        if (!educationNode.checkRewardChannelFobbiden(RewardChannel.Vip))
            PopupManager.Instance.ShowWindow(new VipWindow());
    }

    private void ShowLevel() => Text = LocalizedUtils.Format("VIP{0}", Levels.level);
}
