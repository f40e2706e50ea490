/*
 * Draws one day from the state of the day, its calendar and the pass, and draws it again whenever
 * one of them reports a change. A tap is sorted by comparing the day's id with dayOfMonth. Signing
 * itself happens in claimSignIn of EducationData, and this node shows the outcome. Call reload
 * first, because it fills the fields that the other methods read.
 */
using EducationUI;

namespace SignInUI;

/// <summary>One leaf of the calendar. A tap signs today, offers to make up a missed day, and explains a later one.</summary>
public sealed partial class SignInCellNode
{
    private const string ChestIcon = "ui://CommonUI/每周宝箱状态01";

    private EducationNode educationNode = null!;
    private SignInData signInData = null!;
    private SignInWindow signInWindow = null!;

    public SignInRewardData rewardData { get; private set; } = null!;

    private bool IsChest => rewardData.config.reward.count > 1;

    private SignInCycleData Month => educationNode.mainData.signInDataRoot!.cycle;

    /// <summary>Whether the game is online. If not, the player is told so.</summary>
    public static bool IsConnected() =>
        NTPManager.CheckConnectionEnabledByTips(LocalizedUtils.StringForKey("暂时无法签到，请检查你的网络后重试。"));

    public void reload(EducationNode educationNode, SignInData signInData, SignInRewardData rewardData, SignInWindow signInWindow)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.signInData, this.rewardData, this.signInWindow) = (educationNode, signInData, rewardData, signInWindow);
        titleLabel.Text = LocalizedUtils.Format("{0}月{1}日", Month.month, rewardData.id);
        rewardNode.reload(rewardData.config.reward);
        (chest.Url, isChest.SelectedIndex) = (ChestIcon, IsChest ? 1 : 0);
        Scope.Listen(signInData, it => it.changeCurrRewardDataEvent += reloadView);
        Scope.Listen(rewardData, it => it.claimAction += _ => reloadView());
        Scope.Listen(educationNode.mainData, it => it.paidSignInSuccEvent += reloadView);
        Scope.On(Clicked, onClickAction);
        reloadView();
    }

    private void reloadView()
    {
        isClaimed.SelectedIndex = rewardData.claimed ? 1 : 0;
        isPaid.SelectedIndex = Month.paid ? 1 : 0;
        // With dayOfMonth 12, day 11 is "prev", 12 is "curr" and 13 is "next". While dayOfMonth is
        // 0, each leaf is "next".
        status.SelectedPage = rewardData.id < signInData.dayOfMonth ? "prev" : rewardData.id == signInData.dayOfMonth ? "curr" : "next";
    }

    private void onClickAction()
    {
        // The connection comes first, so offline even a tap on a signed day brings up the message.
        if (!IsConnected() || rewardData.claimed)
            return;

        if (rewardData.id > signInData.dayOfMonth)
            Explain();
        else if (rewardData == signInData.currRewardData)
            IfAllowed(claim);
        else if (educationNode.mainData.unlockSystemDataRoot.signIn2UnlockData.IsOpenOrTell())
            IfAllowed(() => PopupManager.Instance.ShowWindow(new SignInCompleteWindow(rewardData, claim)));
    }

    private void Explain()
    {
        if (IsChest)
            signInWindow.showRewardMask(this);
        else
            rewardNode.onClickAction();
    }

    private void IfAllowed(Action action)
    {
        if (!educationNode.checkRewardChannelFobbiden(RewardChannel.SignIn))
            action();
    }

    /// <summary>
    /// Runs directly for today, and as the window's callback once a missed day is paid for.
    /// claimSignIn returns null if the day can't be signed, and then neither stamp nor reward is
    /// shown. Otherwise claimAction has already redrawn the leaf as signed before the stamp plays.
    /// </summary>
    private void claim()
    {
        if (educationNode.mainData.claimSignIn(rewardData) is not { } given)
            return;

        stampAni.Play();
        educationNode.onClaimReward(given, itemNode: rewardNode);
    }
}
