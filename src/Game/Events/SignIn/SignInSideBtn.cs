namespace EducationUI;

/// <summary>Leads to the presents for every day.</summary>
public partial class SignInSideBtn : SideButton
{
    protected override string redPointKey => RedPointKey.SignIn;

    protected override UnlockSystemData unlockData => educationData.unlockSystemDataRoot.signInData;

    // TODO: events - SignInWindow
    protected override void onClickAction()
    {
        if (!educationNode.checkRewardChannelFobbiden(RewardChannel.SignIn))
            educationNode.onClickLockBtn();
    }
}
