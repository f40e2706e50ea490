namespace EducationUI;

/// <summary>Leads to the presents for every day.</summary>
public partial class SignInSideBtn : SideButton
{
    protected override string redPointKey => RedPointKey.SignIn;

    protected override UnlockSystemData unlockData => educationData.unlockSystemDataRoot.signInData;

    protected override void onClickAction()
    {
        if (!educationNode.checkRewardChannelFobbiden(RewardChannel.SignIn))
            PopupManager.Instance.ShowWindow(new SignInWindow());
    }
}
