using Messages;

namespace ClanUI;

/// <summary>A member's request for chips, with the button to give one.</summary>
public partial class ClanChatDonoteCellNode
{
    private const float TipSeconds = 2;

    private EducationData educationData = null!;
    private ClanDonateModel donateModel = null!;

    private ClanDonateData Donations => educationData.clanData.donate;

    private EquipmentData? Piece => educationData.equipmentDataRoot.getData(donateModel.EquipmentId);

    private bool HasGivenEnoughToday => Donations.donateCount >= Donations.config.donateCountByDay;

    protected override void OnCreated()
    {
        okBtn.Clicked.Add(okBtnEvent);
        infoBtn.TouchBegan.Add(infoOnTouchBegin);
        weaponItemNode.Clicked.Add(weaponItemNodeEvent);
    }

    public void reload(EducationData educationData, ClanDonateModel request)
    {
        Scope.Renew(educationData.mainNode);
        (this.educationData, donateModel) = (educationData, request);
        Scope.HearCall(HttpUtils.Instance?.clanUpdateDonateRequest,
            call => reloadByModel(call.answer.Donates.GetValueOrDefault(request.DonateId)), call =>
            {
                if (call.body.DonateId == request.DonateId && !Donations.updateDatas.ContainsKey(request.DonateId))
                    ClanScreens.TellRefusal(call, ClanErrorCode.ClanUpdateDonateFail);
            });
        reloadView();
    }

    /// <summary>Shows a newer record of the same request.</summary>
    public void reloadByModel(ClanDonateModel? model)
    {
        if (model?.DonateId != donateModel.DonateId)
            return;

        donateModel = model;
        reloadView();
    }

    private void reloadView()
    {
        var (limits, role) = (Donations.config, ClanMemModel.GetRoleName(donateModel.Role));
        var (owned, isOwn) = (Piece?.chipCnt ?? 0, donateModel.UserId == educationData.accountData?.userId);
        weaponItemNode.reload(Piece);
        desLabel.Text = LocalizedUtils.Format("请求捐赠【{0}】碎片", Piece?.name);
        chipLabel.Text = LocalizedUtils.Format("我的碎片:{0}/{1}", owned, Piece?.config.chip);
        (pgregressNode.Max, pgregressNode.Value) = (limits.maxCount, donateModel.Count);
        type.SelectedPage = isOwn ? "self" : "other";
        if (isOwn)
        {
            playerLabel.Text =
                StringConvert.colorString(Markup.Escape($"[{role}]{educationData.playerData.showName}"), "#ffaa00");
            playerPhoto.reloadAvatar(educationData.playerData.curAvatar);
            progressLabel.Text = LocalizedUtils.Format("我已收到{0}/{1}碎片", donateModel.Count, limits.maxCount);
            return;
        }

        playerLabel.Text = Markup.Escape($"[{role}]{donateModel.Name}");
        playerPhoto.ShowAvatar(educationData.clanData.mems.GetValueOrDefault(donateModel.UserId)?.Info("aId") ?? 0);
        progressLabel.Text = LocalizedUtils.Format("该玩家已收到{0}/{1}碎片", donateModel.Count, limits.maxCount);
        var given = Donations.updateDatas.GetValueOrDefault(donateModel.DonateId)?.count ?? 0;
        btn.SelectedPage = given >= limits.updateLimit ? "complete" : owned < 1 ? "NO" : "YES";
        okBtn.Greyed = owned < 1 || HasGivenEnoughToday;
    }

    private void okBtnEvent()
    {
        if (HasGivenEnoughToday)
            Toast.Show(LocalizedUtils.Format("你今日已捐赠{0}/{1}次，无法继续捐赠", Donations.donateCount, Donations.config.donateCountByDay));
        else if (Piece is not { chipCnt: > 0 })
            Toast.Show("装备碎片不足，可以通过达叔商店获得");
        else
            educationData.GiveChip(donateModel);
    }

    /// <summary>Shows the request's remaining time for a moment.</summary>
    private void infoOnTouchBegin()
    {
        var (tip, screen) = (ClanChatDonoteInfoNode.CreateInstance()!, UIRoot.Instance);
        tip.timeLabel.Text =
            DateTimeFormatter.Default2Unit.GetFormatString(Math.Max(0, donateModel.EndTime - NTPManager.Instance.time));
        var corner = infoBtn.ToRoot(infoBtn.Size / 2) - new Vector2(tip.Width / 2, tip.Height);
        tip.Position = Vector2.Clamp(corner, Vector2.Zero, screen.Size - tip.Size);
        screen.AddChild(tip);
        var moment = Scope.Fresh("tip");
        moment.Defer(tip.Dispose);
        moment.After(TipSeconds, moment.Clear);
    }

    private void weaponItemNodeEvent() => PopupManager.Instance.ShowWindow(
        new ItemInfoWindow(new SimpleRewardConfig(SimpleRewardType.EquipmentChip, donateModel.EquipmentId, 1)));
}
