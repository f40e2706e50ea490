using Messages;
using RankUI;

namespace Game.Social;

/// <summary>
/// The card of a player on any board: who he is, what he wore for his score, and where his strength comes from.
/// </summary>
public sealed class RankPlayerWindow(RankGetUserModel userModel, string userText)
    : PopupWindow<RankPlayerMainNode, RankPlayerNode>
{
    public RankPlayerStats Stats { get; private set; } = null!;

    private bool IsOwn => userModel.UserId == educationData.accountData?.userId;

    /// <summary>The board may be older than the player's own joining.</summary>
    private string? ClanName => (IsOwn ? educationData.clanData.model?.Name : null) ?? userModel.Infos.GetValueOrDefault("cNm");

    protected override void OnInit()
    {
        base.OnInit();
        Stats = RankPlayerStats.loadFormParam(userText, educationData);
        ListedPlayer.Of(userModel, educationData)
            .ShowIn(viewNode.nameLabel, viewNode.avatarNode, viewNode.titleNode, viewNode.hasTitle);
        ShowStanding();
        ShowSlots();
        ShowFigure();
        viewNode.attackLabel.Text = Total(Stats.attack, ObjectConvert.toMPString(Stats.attack));
        viewNode.healthLabel.Text = Total(Stats.health, ObjectConvert.toMPString(Stats.health));
        viewNode.dodgeLabel.Text = Total(Stats.dodge, LongConvert.rateString(Stats.dodge));

        viewNode.statusPage.SelectedIndex = Stats.hadExtraDesc ? 0 : 1;
        if (Stats.hadExtraDesc)
            viewNode.detial.reload(Stats);
        viewNode.infoBtn.TouchBegan.Add(infoBtnBeginEvent);
        viewNode.infoBtn.TouchEnded.Add(infoBtnEndEvent);
    }

    private static string Total(double value, string written) => value >= 0 ? written : LocalizedUtils.StringForKey("无数据");

    private int Info(string key) => int.TryParse(userModel.Infos.GetValueOrDefault(key), out var number) ? number : 0;

    private void ShowStanding()
    {
        var tier = educationData.pvpTrialDataRoot?.config.pvpTiers?.ElementAtOrDefault(userModel.Data.Tier);
        viewNode.tierLabel.Text = LocalizedUtils.StringForKey(tier?.name ?? "未知段位");
        viewNode.tierIcon.Url = tier?.iconUrl ?? "";
        viewNode.levelLabel.Text = LocalizedUtils.Format("{0}关", Info("maxStage"));
        viewNode.clanLabel.Text = ClanName == null ? LocalizedUtils.StringForKey("无") : "";
        viewNode.clanBtn.Text = Markup.Escape(ClanName ?? "");
        viewNode.clanBtn.Visible = ClanName != null;
        viewNode.clanBtn.Clicked.Add(clanBtnEvent);
    }

    private void ShowSlots()
    {
        foreach (var piece in Stats.equipmentList)
            SlotOf(piece.config.type)?.reload(piece);
        foreach (var record in Stats.hadExtraDesc ? [] : userModel.Data.Equipments)
        {
            if (educationData.equipmentDataRoot.getData(record.Id) is { } kind)
                SlotOf(kind.config.type)?.reload(educationData, record);
        }

        foreach (var costume in Stats.vanlityList)
            VanitySlotOf(costume.slotId)?.reload(costume);
    }

    /// <summary>Rings are not shown: their slot stays empty.</summary>
    private RankWeaponIconNode? SlotOf(int type) => type switch
    {
        Equipment.Weapon => viewNode.weapon,
        Equipment.Helmet => viewNode.helment,
        Equipment.Armor => viewNode.cloth,
        Equipment.Boot => viewNode.boot,
        Equipment.Wrist => viewNode.wrist,
        _ => null,
    };

    private RankWeaponIconNode? VanitySlotOf(int type) => type switch
    {
        0 => viewNode.vanityNode1,
        1 or 11 => viewNode.vanityNode2,
        2 or 12 => viewNode.vanityNode3,
        _ => null,
    };

    private void ShowFigure()
    {
        var suit = new HeroSuitData();
        foreach (var piece in Stats.equipmentList)
            suit.equipments[piece.config.type] = piece;
        suit.setWeapon(Stats.weaponData);

        HeroVanitySuitData? costumes = null;
        if (Stats.weaponData is { } weapon
            && educationData.heroData.vanities.GetValueOrDefault(weapon.config.weaponType) is { } own)
        {
            costumes = new HeroVanitySuitData();
            costumes.reloadByConfig(own.config);
            foreach (var costume in Stats.vanlityList)
                costumes.addVanity(costume, setEquip: false);
        }

        viewNode.heroSaNode.reload(educationData, suit, costumes, null);
    }

    private void infoBtnBeginEvent() => viewNode.hasInfo.SelectedIndex = 1;

    private void infoBtnEndEvent() => viewNode.hasInfo.SelectedIndex = 0;

    private void clanBtnEvent()
    {
        if (IsOwn && !educationData.clanData.hasClan)
            return;

        UniClipUtils.CopyCodeToString($"{(IsOwn ? educationData.clanData.clanId : Info("cId"))}");
        Global.Instance.showNoticeInformationNodeByString(LocalizedUtils.StringForKey("已复制门派id，可通过“查找门派”查询门派详情"), default);
    }
}
