namespace EducationUI;

/// <summary>Changes the hero's equipment from a screen, if the battle allows it, and tells the player what he gains.</summary>
public partial class EducationNode
{
    /// <summary>Whether the loadout can wear the piece now. Tells the player the reason if not.</summary>
    public bool checkCanEquip(HeroSuitData suitData, EquipmentInstance instance)
    {
        if (!StageAllowsChangeOrTell())
            return false;

        if (instance.config.isWeapon && mainData.heroData.suitList.Any(
                other => other != suitData && other.weapon?.config.weaponType == instance.config.weaponType))
            Toast.Show("不能装备两种同样类型的武器");
        else if (battleObject.hero.tryUseType == TryUseType.Suit)
            Toast.Show("借用武器中无法装备武器");
        else
            return true;
        return false;
    }

    public void tryEquipEquipment(HeroSuitData suitData, EquipmentInstance? instance)
    {
        if (instance != null && checkCanEquip(suitData, instance) && EquipmentSlot.GetSlotByType(instance.config.type) is { } slot)
            TellGainsOf(() => mainData.setSuitSlot(mainData.heroData, suitData, slot.id, instance));
    }

    /// <summary>Puts a preset on. Asks first if that takes a piece from the other loadout.</summary>
    public void tryLoadSuitFromSuitSetting(HeroSuitData suitData, HeroSuitSettingData suitSettingData)
    {
        var pieces = suitSettingData.equipments.Values;
        if (!pieces.All(piece => checkCanEquip(suitData, piece)))
            return;

        List<string> warnings = [];
        if (!pieces.All(piece => piece.IsFreeFor(suitData.id)))
            warnings.Add(LocalizedUtils.StringForKey("该设置中的某些装备已经在另一套装中装备上了，继续装备将会将其从另一套装中卸下，确定吗？"));

        // The preset's piece may have been dismantled long ago.
        var bared = EquipmentSlot.EquipSlotList
            .Where(slot => suitData.getInstance(slot) != null && suitSettingData.getInstance(slot) == null).Select(Equipment.GetNameById).ToList();
        if (bared.Count > 0)
            warnings.Add(LocalizedUtils.Format("该设置里没有{0}，身上穿的会被脱下，确定吗？", StringConvert.colorString(string.Join("、", bared))));
        if (warnings.Count == 0)
            loadSuitFromSuitSetting(suitData, suitSettingData);
        else
            PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
                LocalizedUtils.StringForKey("装备冲突"), string.Join('\n', warnings), () => loadSuitFromSuitSetting(suitData, suitSettingData), null));
    }

    public void loadSuitFromSuitSetting(HeroSuitData suitData, HeroSuitSettingData suitSettingData) =>
        TellGainsOf(() => mainData.loadSuitFromSuitSetting(suitData, suitSettingData));

    public void TryAutoEquip(HeroSuitData suitData)
    {
        if (!StageAllowsChangeOrTell())
            return;

        GuideDataHandler.PostNotification(GuideNotification.ClickEquipmentAutoEquipBtnNotification);
        TellGainsOf(() =>
        {
            if (!mainData.autoEquip(suitData))
                Toast.Show("你已经穿上当前最强的装备了！");
        });
    }

    private bool StageAllowsChangeOrTell()
    {
        if (battleObject.stageObj is not { canToggleWeapon: false })
            return true;

        Toast.Show("在当前试炼中无法切换装备");
        return false;
    }

    /// <summary>
    /// Runs the change, then tells the player how much attack and health he has gained, but not what he has lost.
    /// </summary>
    private void TellGainsOf(Action change)
    {
        var before = battleObject.hero.getPropertySnapShot();
        change();
        var after = battleObject.hero.getPropertySnapShot();
        if (BattleProperty.AttackAndHealth.Any(key => after[key] != before[key]))
            GameSoundManager.playSFX("Dress");
        var gains = BattleProperty.getPropertyDesc(
            BattleProperty.AttackAndHealth.ToDictionary(static key => key, key => Math.Max(after[key] - before[key], 0)));
        if (gains.Length > 0)
            Toast.ShowText(gains);
    }
}
