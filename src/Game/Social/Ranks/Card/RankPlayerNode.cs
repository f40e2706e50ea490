using Messages;

namespace RankUI;

/// <summary>A player's card on boards and in clans.</summary>
public partial class RankPlayerNode
{
    protected override void OnCreated()
    {
        infoBtn.TouchBegan.Add(infoBtnBeginEvent);
        infoBtn.TouchEnded.Add(infoBtnEndEvent);
    }

    public void ShowPlayer(EducationData educationData, ListedPlayer player, int stage, int tierIndex)
    {
        player.ShowIn(nameLabel, avatarNode, titleNode, hasTitle);
        var tier = educationData.pvpTrialDataRoot?.config.pvpTiers?.ElementAtOrDefault(tierIndex);
        tierLabel.Text = LocalizedUtils.StringForKey(tier?.name ?? "未知段位");
        tierIcon.Url = tier?.iconUrl ?? "";
        levelLabel.Text = LocalizedUtils.Format("{0}关", stage);
    }

    /// <param name="records">His equipment, for a card without detailed data.</param>
    /// <param name="time">When he sent them, in server seconds; 0 if unknown.</param>
    public void ShowStrength(EducationData educationData, RankPlayerStats stats, IEnumerable<RankEquipmentModel> records, int time)
    {
        ShowSlots(educationData, stats, records);
        ShowFigure(educationData, stats);
        attackLabel.Text = Total(stats.attack, ObjectConvert.toMPString(stats.attack));
        healthLabel.Text = Total(stats.health, ObjectConvert.toMPString(stats.health));
        dodgeLabel.Text = Total(stats.dodge, LongConvert.rateString(stats.dodge));
        ageLabel.Text = time > 0 && NTPManager.Instance.time - time is >= IC.OneDay and var age
            ? LocalizedUtils.Format("这是{0}前的样子", DateTimeFormatter.Default1Unit.GetFormatString(age)) : "";
        statusPage.SelectedIndex = stats.hadExtraDesc ? 0 : 1;
        if (stats.hadExtraDesc)
            detial.reload(stats);
    }

    private static string Total(double value, string written) => value >= 0 ? written : LocalizedUtils.StringForKey("无数据");

    private void ShowSlots(EducationData educationData, RankPlayerStats stats, IEnumerable<RankEquipmentModel> records)
    {
        foreach (var piece in stats.equipmentList)
            SlotOf(piece.config.type)?.reload(piece);
        foreach (var record in stats.hadExtraDesc ? [] : records)
        {
            if (educationData.equipmentDataRoot.getData(record.Id) is { } kind)
                SlotOf(kind.config.type)?.reload(educationData, record);
        }

        foreach (var costume in stats.vanlityList)
            VanitySlotOf(costume.slotId)?.reload(costume);
        hasVanity.SelectedIndex = stats.vanlityList.Exists(costume => VanitySlotOf(costume.slotId) != null) ? 1 : 0;
    }

    /// <summary>Rings have no slot on the card.</summary>
    private RankWeaponIconNode? SlotOf(int type) => type switch
    {
        Equipment.Weapon => weapon,
        Equipment.Helmet => helment,
        Equipment.Armor => cloth,
        Equipment.Boot => boot,
        Equipment.Wrist => wrist,
        _ => null,
    };

    /// <summary>A costume that replaces the whole figure has no slot either: the figure shows it.</summary>
    private RankWeaponIconNode? VanitySlotOf(int type) => type switch
    {
        0 => vanityNode1,
        1 or 11 => vanityNode2,
        2 or 12 => vanityNode3,
        _ => null,
    };

    private void ShowFigure(EducationData educationData, RankPlayerStats stats)
    {
        var suit = new HeroSuitData();
        foreach (var piece in stats.equipmentList)
            suit.equipments[piece.config.type] = piece;
        suit.setWeapon(stats.weaponData);

        HeroVanitySuitData? costumes = null;
        if (stats.weaponData is { } held
            && educationData.heroData.vanities.GetValueOrDefault(held.config.weaponType) is { } own)
        {
            costumes = new HeroVanitySuitData();
            costumes.reloadByConfig(own.config);
            foreach (var costume in stats.vanlityList)
                costumes.addVanity(costume, setEquip: false);
        }

        heroSaNode.reload(educationData, suit, costumes, null);
    }

    private void infoBtnBeginEvent() => hasInfo.SelectedIndex = 1;

    private void infoBtnEndEvent() => hasInfo.SelectedIndex = 0;
}
