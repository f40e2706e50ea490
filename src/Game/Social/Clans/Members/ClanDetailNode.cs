/*
 * Fills four lists from one clan record: members, allies' trials, suits to borrow and applicants.
 * reload binds the badges and subscriptions and then calls reloadView, which runs again on clan
 * updates, role changes and a successful borrow. reloadView refills the lists before LookAtTab,
 * because that method stores their item counts as seen. A change of tab runs LookAtTab alone,
 * without a refill.
 */
using EducationUI;
using EquipmentUI;
using Messages;

namespace ClanUI;

/// <summary>The four lists of the clan's details, which follow every record of the clan.</summary>
public partial class ClanDetailNode
{
    private EducationNode educationNode = null!;
    private ClanData clanData = null!;
    /// <summary>
    /// Kept because this badge is switched by hand: on when the clan's timer fires and someone has
    /// a suit to lend, off when the tab is looked at.
    /// </summary>
    private RedPointObj equipmentSuitObj = null!;

    public Button memTabBtn => tabBtn1;

    public ButtonUI.SubTabBtn5 trialTabBtn => tabBtn2;

    public ButtonUI.SubTabBtn5 equipmentTabBtn => tabBtn3;

    public ButtonUI.SubTabBtn5 joinTabBtn => tabBtn4;

    private EducationData educationData => educationNode.mainData;

    public void reload(EducationNode educationNode, ClanData clanData)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.clanData) = (educationNode, clanData);
        memTabBtn.Text = LocalizedUtils.StringForKey("门派成员");
        trialTabBtn.Text = LocalizedUtils.StringForKey("盟友试炼");
        equipmentTabBtn.Text = LocalizedUtils.StringForKey("借用装备");
        joinTabBtn.Text = LocalizedUtils.StringForKey("加入申请");
        Scope.BindBadge(RedPointKey.ClanTrialTab, trialTabBtn.redPointStatus);
        Scope.BindBadge(RedPointKey.ClanJoinTab, joinTabBtn.redPointStatus);
        equipmentSuitObj = Scope.BindBadge(RedPointKey.ClanEquipmentSuitTab, equipmentTabBtn.redPointStatus);

        Scope.On(status.Changed, LookAtTab);
        Scope.Listen(clanData, it => it.updateAction += _ => reloadView());
        Scope.Listen(clanData.timeObj, it => it.startEvent += () => equipmentSuitObj.isRedPoint = clanData.Lenders().Count > 0);
        Scope.HearCall(HttpUtils.Instance?.clanUpdateRoleRequest, _ => reloadView());
        // The rows only send their answer; its outcome is told here, once for the whole list.
        Scope.HearCall(HttpUtils.Instance?.clanReplyJoinRequest,
            call => Toast.Show(call.body.ReplyJoin.Reply ? "已同意该成员加入门派" : "已拒绝该成员加入门派"),
            call => ClanScreens.TellRefusal(call, ClanErrorCode.ClanReplyJoinFail));
        topNode.reload(educationData, clanData);
        reloadView();
    }

    private void reloadView()
    {
        // Without a clan record the lists keep their contents, and only the open tab is looked at.
        if (clanData.model is { } clan)
        {
            memList.Fill(clan.Mems.OrderBy(static member => member.Role),
                (ClanMemCellNode row, ClanMemModel member) => row.reload(educationData, member, clan, clanData));
            ShowTrials();
            ShowSuits();
            ShowApplicants(clan);
        }

        LookAtTab();
    }

    private void ShowTrials()
    {
        // Ordinal comparison keeps the order independent of the device's language. The object made
        // here carries the result of addClanMemMysteryData, which the row needs to enter the
        // trial.
        var objs = clanData.AllyTrials().OrderBy(static found => found.Key, StringComparer.Ordinal).Select(found =>
            new ClanMemMysteryTrialObject(
                found.Finder, found.Trial, found.Key, educationData.addClanMemMysteryData(found.Finder.UserId, found.Trial)));
        trialList.Fill(objs, (ClanTrialCellNode row, ClanMemMysteryTrialObject obj) => row.reload(obj, educationData));
        trialHintInfo.Text = trialList.ItemCount > 0 ? "" : LocalizedUtils.StringForKey("盟友发现的神秘试炼会出现在这里");
    }

    private void ShowSuits()
    {
        // The leading null stands for the player's own suit, so 3 lenders give 4 rows and the list
        // is not empty even without lenders. An ally's row gets reloadView as its callback, which
        // renews the count below after a borrow.
        equipmentList.Fill([null, .. clanData.Lenders()], (EquipmentSuitUseCellNode row, ClanMemModel? lender) =>
        {
            if (lender != null)
                row.reloadByMemModel(educationNode, lender, reloadView);
            else
                row.reloadBySelf(educationNode, "calnSelf");
        });
        // The 5 stages are part of the text, while LoanWaves in EquipmentSuitUseCellNode sets the
        // real length; change both together.
        infoLabel.Text = LocalizedUtils.Format("门派成员的装备可借用于推进关卡，每次借用持续5关，每天最多{1}次\n(今日已借用{0}/{1}次)",
            IntConvert.colorString(clanData.getSuitUseTotalCount(), "#FF8800"), Clan.SuitUseLimitCount);
    }

    private void ShowApplicants(ClanModel clan)
    {
        var mayAnswer = UserClanRole.Manages(clanData.Role);
        // A member who may not answer gets an empty list, even if there are applications, and
        // LookAtTab then stores 0 as the number seen.
        joinList.Fill(clan.ApplyJoins.Where(_ => mayAnswer).OrderByDescending(static applicant => applicant.Info("ajt")),
            (ClanApplyJoinCellNode row, ClanMemModel applicant) => row.reload(clan, applicant, educationData));
        // The missing right is told first, whatever the number of applications. The hint stays
        // empty only when there are rows to show.
        joinHintInfo.Text = !mayAnswer ? LocalizedUtils.StringForKey("暂无权限查看加入申请")
            : clan.ApplyJoins.Count == 0 ? LocalizedUtils.StringForKey("暂未有加入申请") : "";
    }

    /// <summary>Marks the contents of the open tab as seen.</summary>
    private void LookAtTab()
    {
        // The tabs share this picture, so it is hidden before the open tab decides about it.
        emptyPicture.Visible = false;
        switch (status.SelectedPage)
        {
            case "Mem":
                memList.ShowFoot(emptyPicture);
                memList.ShowFoot(supper);
                // The picture wins: supper stays visible only if the picture is not.
                supper.Visible &= !emptyPicture.Visible;
                break;
            case "Trial":
                // The number seen has to be stored before reloadClanTrial, which is handed the
                // same clanData. The join tab keeps the same order.
                clanData.currentTrialNums = trialList.ItemCount;
                ShowGateBelow(trialList);
                educationNode.redPointManager.reloadClanTrial(clanData);
                break;
            case "Equipment":
                equipmentSuitObj.isRedPoint = false;
                equipmentList.ShowFoot(emptyPicture);
                break;
            case "Join":
                clanData.currentJoinNums = joinList.ItemCount;
                ShowGateBelow(joinList);
                educationNode.redPointManager.reloadClanJoin(clanData);
                break;
        }
    }

    private void ShowGateBelow(UIList list)
    {
        list.ShowFoot(emptyPicture);
        // An empty list shows the picture even if ShowFoot left it hidden; otherwise the choice of
        // ShowFoot stands.
        emptyPicture.Visible |= list.ItemCount == 0;
    }
}
