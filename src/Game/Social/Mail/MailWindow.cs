using MailUI;

namespace Game.Social;

/// <summary>The mailbox: lists the mails of a tab, opens them, and claims or deletes all at once.</summary>
public sealed class MailWindow : BattleWindow<MailMainNode, MailNode>
{
    private const int MostRewardsAtOnce = 99;

    private MailTabBtn? curTabBtn;

    /// <summary>In the order of the list.</summary>
    public List<MailInstance> mails { get; private set; } = [];

    /// <summary>-1 while no tab is open.</summary>
    public int currTabIndex => curTabBtn?.tabData.id ?? IC.NotFound;

    /// <summary>Gems can't be claimed until the game is bound to an account, which this offers.</summary>
    internal static void OfferBinding(EducationUI.EducationNode educationNode, string text) =>
        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            LocalizedUtils.Format("提示"), text, SimpleAlertWindowType.ConfirmBtn, educationNode.tryBindAccount, null,
            LocalizedUtils.Format("前往绑定"), LocalizedUtils.Format("算了")));

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.claimAllBtn.Clicked.Add(onClickClaimAllBtn);
        viewNode.deleteAllBtn.Clicked.Add(onClickDeleteAllBtn);
        viewNode.list.MakeVirtual();
        Scope.Listen(educationData, it => it.addMailEvent += onAddMail);
        foreach (var mail in educationData.mailDataRoot.Mails)
            FollowDeletion(mail);
        reloadTabBtn();
    }

    private static bool canDeleteMail(MailInstance mail) =>
        mail is { status: MailStatus.Claim } or { status: MailStatus.Unlock, rewardList.count: 0 };

    private void reloadTabBtn()
    {
        MailTabBtn[] buttons = [viewNode.tabBtn1, viewNode.tabBtn2];
        foreach (var (button, tab) in buttons.Zip(educationData.mailDataRoot.tabDataList))
        {
            button.reload(tab);
            button.Clicked.Add(() =>
            {
                if (tab.unlockSystemData?.IsOpenOrTell() ?? true)
                    Choose(button);
            });
            if (curTabBtn == null && tab.isUnlock)
                Choose(button);
        }
    }

    private void Choose(MailTabBtn button)
    {
        if (button == curTabBtn)
            return;

        curTabBtn?.Selected = false;
        (curTabBtn = button).Selected = true;
        viewNode.announcement.SelectedIndex = currTabIndex == MailInstance.defaultTabIndex ? 0 : 1;
        reloadMailList();
    }

    private bool IsListed(MailInstance mail) =>
        mail.status != MailStatus.Delete && mail.tabIndex == currTabIndex && mail.checkCanDisplay();

    private void reloadMailList()
    {
        if (IsDisposed)
            return;

        mails =
        [
            .. educationData.mailDataRoot.Mails.Where(IsListed).OrderBy(static mail => mail.order)
                .ThenByDescending(static mail => mail.forever).ThenBy(static mail => mail.status)
                .ThenByDescending(static mail => mail.id),
        ];
        ShowMails();
    }

    private void ShowMails()
    {
        viewNode.isEmpty.SelectedIndex = mails.Count == 0 ? 1 : 0;
        GreyButtons();
        viewNode.list.Fill(mails, (MailCellNode row, MailInstance mail) =>
        {
            row.reload(mail, hasEnd: !mail.forever && !educationData.NeedsAccount(mail));
            row.Scope.On(row.Clicked, () => OpenMail(mail));
        });
        viewNode.list.ShowFoot(viewNode.foot);
    }

    private void GreyButtons()
    {
        viewNode.claimAllBtn.Greyed = !mails.Exists(static mail => mail.IsWaiting);
        viewNode.deleteAllBtn.Greyed = !mails.Exists(canDeleteMail);
    }

    private void FollowDeletion(MailInstance mail) => Scope.Listen(mail, it => it.deleteEvent += _ => reloadMailList());

    /// <summary>A new mail is added at the end, so that no row moves under the player's finger.</summary>
    private void onAddMail(MailInstance mail)
    {
        FollowDeletion(mail);
        if (!IsListed(mail))
            return;

        mails.Add(mail);
        Scope.Fresh("new").After(0, ShowMails); // a mail of the game gets its title right after this event
    }

    private void OpenMail(MailInstance mail)
    {
        educationData.unlockMail(mail);
        GreyButtons();
        PopupManager.Instance.ShowWindow(new MailInfoWindow(mail, reloadMailList));
    }

    private void onClickClaimAllBtn()
    {
        if (educationNode.checkRewardChannelFobbiden(RewardChannel.Mail))
            return;

        var withGems = educationData.canClaimMailReward();
        var waiting = mails.FindAll(static mail => mail.IsWaiting);
        if (waiting.Count == 0)
        {
            Toast.Show("暂时没有邮件奖励可以领取了");
        }
        else if (!withGems && waiting.TrueForAll(static mail => mail.containsGemReward))
        {
            OfferBinding(
                educationNode, LocalizedUtils.Format("想要领取邮箱中的宝石福利？一键绑定账号后即可领取!\n(如无法绑定，可在通过700关后领取)"));
        }
        else
        {
            var question = LocalizedUtils.Format("确定要一键领取邮件吗?(一次最多领取30个奖励)");
            if (educationData.propDataRoot.Boosts.Keys.Append(PropType.RYSDSPBJ).Any(type => educationData.MailWithProp(type) != null))
                question += "\n" + LocalizedUtils.StringForKey("其中有领取后立即生效的道具，时限也从现在算起。");
            PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
                LocalizedUtils.Format("领取所有邮件"), question, SimpleAlertWindowType.ConfirmBtn, () => claimAll(withGems)));
        }
    }

    /// <summary>Skips mails with a choice, which the player has to open himself.</summary>
    private void claimAll(bool containsGemMail)
    {
        var collected = new SimpleRewardListConfig();
        foreach (var mail in mails.ToArray())
        {
            if (!mail.IsWaiting || mail.containsBucketReward || (mail.containsGemReward && !containsGemMail))
                continue;

            educationData.unlockMail(mail);
            collected.addWithExtraReward(educationData.claimMail(mail));
            if (collected.count >= MostRewardsAtOnce)
                break;
        }

        collected.merge();
        if (collected.count == 0)
            Toast.Show(mails.Exists(static mail => mail.IsWaiting) ? "剩下的信要点开来领" : "已领取所有邮件奖励");
        else
            educationNode.onClaimReward(collected, showPatronReward: true);
        reloadMailList();
    }

    private void onClickDeleteAllBtn()
    {
        var done = mails.FindAll(canDeleteMail);
        done.ForEach(educationData.deleteMail);
        Toast.Show(done.Count == 0 ? "没有邮件可以删除" : "删除成功");
    }
}
