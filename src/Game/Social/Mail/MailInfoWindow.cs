/*
 * Shows one mail with its rewards and a button whose action depends on the mail's state and tab.
 * reloadView picks the button's look, and okBtnEvent tests the same conditions in the same order
 * at the tap, so the two must be changed together. A claim runs from Claim through
 * educationNode.instantiateReward to doRewardResultAction, where educationData.claimMailReward
 * gives the rewards. Touchable serves as the lock against a second tap meanwhile.
 */
using MailUI;

namespace Game.Social;

/// <summary>An opened mail. Its button claims it, then deletes it; a notice can only be closed.</summary>
public sealed class MailInfoWindow(MailInstance mailInstance, Action claimCallback) : BattleWindow<MailInfoMainNode, MailInfoNode>
{
    /// <summary>
    /// Only a mail on the default tab can be deleted here; on another tab it counts as a notice.
    /// </summary>
    private bool isMyMail => mailInstance.tabIndex == MailInstance.defaultTabIndex;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.nameLabel.Text = LocalizedUtils.StringForKey(mailInstance.name);
        viewNode.descLabel.bodyLabel.Text = LocalizedUtils.StringForKey(mailInstance.desc);
        viewNode.descLabel.bodyLabel.LinkClicked.Add(FollowLink);
        viewNode.hasReward.SelectedIndex = mailInstance.rewardList.count > 0 ? 1 : 0;
        viewNode.okBtn.Clicked.Add(okBtnEvent);
        Scope.Listen(mailInstance, it => it.statusChangeEvent += _ => reloadView());
        reloadView();
        // Repeated because the remaining time runs on, and because binding an account or reaching
        // the stage can lift the need for one while the window is open.
        Scope.EverySecond(ShowTerms);
    }

    /// <summary>Tells until when the gifts can be claimed, and what a guest needs for gems.</summary>
    private void ShowTerms()
    {
        var needsAccount = educationData.NeedsAccount(mailInstance); // until then, it doesn't expire
        viewNode.lapseLabel.Text = mailInstance is { IsWaiting: true, forever: false } && !needsAccount
            ? LocalizedUtils.Format("{0}后过期", DateTimeFormatter.Default2Unit.GetFormatString(mailInstance.remainTime))
            : "";
        viewNode.accountLabel.Text = needsAccount ? LocalizedUtils.StringForKey("信里有宝石，绑定账号或通过700关后才能领取") : "";
    }

    private void reloadView()
    {
        // Claiming is tested first, so deletion is offered only when nothing is left to claim.
        var (page, title) = mailInstance.canClaim() ? ("claim", LocalizedUtils.Format("领取"))
            : isMyMail ? ("delete", LocalizedUtils.Format("删除"))
            : ("close", LocalizedUtils.Format("关闭"));
        viewNode.okBtn.iconType.SelectedPage = page;
        viewNode.okBtn.Text = title;
        viewNode.rewardList.Fill(mailInstance.rewardList, (MailRewardCellNode row, SimpleRewardConfig reward) =>
        {
            row.node.reload(reward);
            row.isClaimed.SelectedIndex = mailInstance.status == MailStatus.Claim ? 1 : 0;
        });
    }

    private void FollowLink(EventContext link)
    {
        if (link.Data is string { Length: > 0 } href)
            educationNode.clickDescLink(href);
    }

    private void okBtnEvent()
    {
        if (!Touchable)
            return;

        if (mailInstance.canClaim())
        {
            Claim();
            return;
        }

        // Not unlocked again on this path, since the window closes at its end.
        Touchable = false;
        if (isMyMail)
        {
            educationData.deleteMail(mailInstance);
            claimCallback();
        }

        CloseBtnEvent();
    }

    private void Claim()
    {
        // A guest's gems lead to the offer to bind an account; nothing is claimed and the button
        // stays usable.
        if (educationData.NeedsAccount(mailInstance))
        {
            MailWindow.OfferBinding(
                educationNode, LocalizedUtils.Format("想要领取邮箱中的诸多福利？一键绑定账号后即可领取!\n(如无法绑定，可在通过700关后领取)"));
        }
        else if (!educationNode.checkRewardChannelFobbiden(RewardChannel.Mail))
        {
            Touchable = false; // he may have to choose first
            // The lock ends in doRewardResultAction or, if no result comes, through the last
            // callback; without that one the button would stay dead.
            educationNode.instantiateReward(mailInstance.rewardList, doRewardResultAction, () => Touchable = true);
        }
    }

    private void doRewardResultAction(SimpleRewardListConfig rw)
    {
        // Null if the mail could no longer be claimed. The caller is still told and the lock
        // released, but no rewards are shown.
        var given = educationData.claimMailReward(mailInstance, rw);
        claimCallback();
        Touchable = true;
        if (mailInstance.removeByClaim)
            CloseBtnEvent();
        if (given != null)
            educationNode.onClaimReward(given, showPatronReward: true);
    }
}
