/*
 * Ties the side button to the sign-in red point and unlock data, and on a click opens the month's
 * calendar unless the reward channel is forbidden.
 */
namespace EducationUI;

/// <summary>Opens the monthly sign-in calendar.</summary>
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
