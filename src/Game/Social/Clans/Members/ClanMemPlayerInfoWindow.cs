/*
 * Shows the card of a player and sends the calls that expel him or change his role. OnInit fills
 * the card once and connects the buttons and the answers; reloadViewByRole chooses the role page
 * and runs again on clan updates. The buttons only send, while OnExpelled and OnAppointed send the
 * news to the clan's group and close the card. If the viewer's own record was not given, the card
 * does not follow the clan.
 */
using ClanUI;
using Messages;

namespace Game.Social;

/// <summary>The card of a member or an applicant. Leader and elders can expel, promote and demote here.</summary>
public sealed class ClanMemPlayerInfoWindow : PopupWindow<ClanMemPlayerInfoMainNode, ClanMemPlayerInfoNode>
{
    private readonly ClanModel clanModel;
    /// <summary>
    /// FollowClan replaces this and selfModel with the records of the latest update. The button
    /// handlers read the fields at the tap, so they act on the current record.
    /// </summary>
    private ClanMemModel userModel;
    private ClanMemModel? selfModel;

    /// <param name="selfModel">The viewer's own record; without it he can only look.</param>
    public ClanMemPlayerInfoWindow(ClanModel clanModel, ClanMemModel userModel, ClanMemModel? selfModel)
    {
        (this.clanModel, this.userModel, this.selfModel) = (clanModel, userModel, selfModel);
        AddPackages("RankUI");
    }

    /// <summary>
    /// GM is the role of an elder here and Admin that of the leader, as the texts of this card
    /// show.
    /// </summary>
    private bool IsElder => userModel.Role == UserClanRole.GM;

    protected override void OnInit()
    {
        base.OnInit();
        var card = viewNode.card;
        card.ShowPlayer(educationData, userModel.Listed(educationData), userModel.Stage(educationData), userModel.Info("tier"));
        card.ShowStrength(
            educationData, RankPlayerStats.loadFormParam(userModel.Infos.GetValueOrDefault("text"),
                educationData), userModel.Equipments, userModel.Info("tm"));
        card.clanBtn.Visible = false;
        // An applicant is not among the members yet, so his card names no clan.
        card.clanLabel.Text = clanModel.Mems.Any(member => member.UserId == userModel.UserId)
            ? Markup.Escape(clanModel.Name) : LocalizedUtils.StringForKey("无");
        card.closeButton.Clicked.Add(CloseBtnEvent);

        var http = HttpUtils.Instance;
        viewNode.tickBtn.Clicked.Add(() => http?.clanQuitRequest.request(clanModel.Id, userModel.UserId));
        viewNode.updateRoleBtn.Clicked.Add(AskToChangeRole);
        viewNode.updateAdminBtn.Clicked.Add(() => Appoint(UserClanRole.Admin));
        Scope.HearCall(http?.clanQuitRequest, OnExpelled);
        Scope.HearCall(
            http?.clanUpdateRoleRequest, OnAppointed, call => ClanScreens.TellRefusal(call, ClanErrorCode.ClanUpdateRoleFail));
        if (selfModel != null)
            Scope.Listen(educationData.clanData, it => it.updateAction += FollowClan);
        reloadViewByRole();
    }

    /// <summary>Either of them may have left, or have another role now: also by a call of this card whose answer was lost.</summary>
    private void FollowClan(ClanData clan)
    {
        // The card needs both records. If the viewer or the shown member is no longer in the clan,
        // it closes.
        if (clan.model?.Player is { } self && clan.mems.GetValueOrDefault(userModel.UserId) is { } user)
        {
            (selfModel, userModel) = (self, user);
            reloadViewByRole();
        }
        else
        {
            CloseBtnEvent();
        }
    }

    private void reloadViewByRole()
    {
        var own = selfModel?.Role ?? UserClanRole.None;
        // The leader gets his own page whomever he looks at. For others the page depends on both
        // roles: GM if the viewer may expel this member, Normal if not. A viewer without a record
        // is judged as None.
        viewNode.role.SelectedPage =
            own == UserClanRole.Admin ? "Admin" : UserClanRole.MayExpel(own, userModel.Role) ? "GM" : "Normal";
        viewNode.updateRoleBtn.Text = IsElder ? LocalizedUtils.StringForKey("降为弟子") : LocalizedUtils.StringForKey("升为长老");
    }

    /// <summary>
    /// The one button works both ways: an elder is offered the step down to Normal, any other
    /// member the step up to GM. The role is sent only after the confirmation.
    /// </summary>
    private void AskToChangeRole()
    {
        if (IsElder)
        {
            ClanScreens.Ask(LocalizedUtils.StringForKey("降低职位"),
                LocalizedUtils.Format("确定要将{0}降为普通弟子吗？", userModel.ShownName), () => Appoint(UserClanRole.Normal));
            return;
        }

        ClanScreens.Ask(LocalizedUtils.StringForKey("提拔职位"),
            LocalizedUtils.Format("确定要将{0}提拔为长老吗？\n(提拔为长老后可以为您处理门派申请，踢出门派成员)", userModel.ShownName),
            () => Appoint(UserClanRole.GM));
    }

    /// <summary>
    /// The user is read when the question is confirmed, not when it is asked, so a record renewed
    /// in between is used.
    /// </summary>
    private void Appoint(int role) => HttpUtils.Instance?.clanUpdateRoleRequest.request(userModel.UserId, role);

    private void OnExpelled(ClanQuitHttpRequest call)
    {
        // The request is shared, so the answer may concern another user. Only an answer about this
        // one is announced, but the card closes in either case.
        if (call.body.UserId == userModel.UserId)
        {
            // The plain name goes into the message. ShownName would escape it, and would invent a
            // new number for a member without a name.
            educationData.sendTickMsgToIM(educationData.clanData.clanGroupName, userModel.Name);
            Toast.Show("已逐出该成员");
        }

        CloseBtnEvent();
    }

    private void OnAppointed(ClanUpdateRoleHttpRequest call)
    {
        if (call.body.UserId == userModel.UserId)
        {
            // The role sent with the call decides, not userModel.Role, which a clan update may or
            // may not have renewed by now.
            Action<string, string> tellClan = call.body.Role switch
            {
                UserClanRole.Admin => educationData.sendUpdateRoleToAdminMsgToIM,
                UserClanRole.GM => educationData.sendUpdateRoleToGMMsgToIM,
                _ => educationData.sendUpdateRoleToNormalMsgToIM,
            };
            tellClan(educationData.clanData.clanGroupName, userModel.Name);
            Toast.Show(call.body.Role switch
            {
                UserClanRole.Admin => "已将掌门传授给他人",
                UserClanRole.GM => "已提升该成员为长老",
                _ => "已降该成员降为弟子",
            });
        }

        CloseBtnEvent();
    }
}
