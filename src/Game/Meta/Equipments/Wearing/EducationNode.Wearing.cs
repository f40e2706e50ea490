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

    /// <summary>Puts the game's choice on. Asks first if that makes the hero weaker now.</summary>
    public void TryAutoEquip(HeroSuitData suitData)
    {
        if (!StageAllowsChangeOrTell())
            return;

        GuideDataHandler.PostNotification(GuideNotification.ClickEquipmentAutoEquipBtnNotification);
        if (!mainData.checkNeedAutoEquipRedPoint(suitData))
        {
            Toast.Show("你已经穿上当前最强的装备了！");
            return;
        }

        var (before, after) = TryOn(suitData);
        if (Strength(after) >= Strength(before))
            PutOn();
        else
            PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
                LocalizedUtils.StringForKey("一键装备"),
                LocalizedUtils.Format("{0}\n{1}\n这几件品质更好，升级之前却更弱。要换上吗？", Change(BattleProperty.Attack), Change(BattleProperty.Health)),
                PutOn, null));

        void PutOn() => TellGainsOf(() => mainData.autoEquip(suitData));

        string Change(string property) => LocalizedUtils.Format(
            "{0} {1} → {2}", BattleProperty.getPropertyName(property), ObjectConvert.toMPString(before[property]), ObjectConvert.toMPString(after[property]));
    }

    /// <summary>Whether the game's choice makes the hero stronger now.</summary>
    public bool GainsByAutoEquip(HeroSuitData suitData) => battleObject.stageObj is not { canToggleWeapon: false }
        && TryOn(suitData) is var (before, after) && Strength(after) > Strength(before);

    /// <summary>Uses up a piece at once, or only when the player agrees, if one of his presets names it.</summary>
    public void AskForPresetPiece(EquipmentInstance piece, Action take)
    {
        if (mainData.PresetWith(piece) is { } preset)
            PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
                LocalizedUtils.StringForKey("装备冲突"), LocalizedUtils.Format("「{0}」里有这件，用掉它，那套就穿不齐了。还要用吗？", Markup.Escape(preset.name)), take, null));
        else
            take();
    }

    /// <summary>How far the hero comes: he must both hit and last.</summary>
    private static double Strength(Dictionary<string, double> values) => values[BattleProperty.Attack] * values[BattleProperty.Health];

    /// <summary>The hero's values now and in the game's choice. He wears it for a moment, since only he can add them up.</summary>
    private (Dictionary<string, double> Before, Dictionary<string, double> After) TryOn(HeroSuitData suitData)
    {
        var (hero, health) = (battleObject.hero, battleObject.hero.ins.currentHealth);
        var seen = hero.WithoutLoan(() =>
        {
            var before = hero.getPropertySnapShot();
            var worn = mainData.getAutoEquipInstance(suitData).Keys.ToDictionary(static slot => slot, suitData.getInstance);
            mainData.autoEquip(suitData);
            var after = hero.getPropertySnapShot();
            foreach (var (slot, piece) in worn)
                mainData.setSuitSlot(suitData, slot, piece);
            return (before, after);
        });
        if (hero.ins.currentHealth != health)
            hero.ins.setCurrentHealth(health);
        return seen;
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
