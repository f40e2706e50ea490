namespace EducationUI;

/// <summary>Changes the hero's equipment from a screen, if the battle allows it, and tells the player what he gains.</summary>
public partial class EducationNode
{
    /// <summary>
    /// The other loadout, if it has the better weapon and makes the hero stronger than the one in which he fights; else null. Null also if he changes
    /// weapons by himself.
    /// </summary>
    public HeroSuitData? BetterArmed => battleObject.isNormalBattle && mainData.heroData.Loan == null && !mainData.settingData.autoToggleWeapon
        ? Array.Find(mainData.heroData.suitList, other => other.weapon?.autoEquipValue2 > SuitOfRoad.weapon?.autoEquipValue2
            && Compare(SuitOfRoad, other) is var (now, then) && Strength(then) > Strength(now))
        : null;

    /// <summary>The loadout in which he fights on the road: in the equipment tab he may look at the other one.</summary>
    private HeroSuitData SuitOfRoad =>
        mainData.heroData.suits.GetValueOrDefault(mainData.heroData.suitOfRoad) ?? mainData.heroData.suitData!;

    /// <summary>Whether the loadout can wear the piece now. Tells the player the reason if not.</summary>
    public bool checkCanEquip(HeroSuitData suitData, EquipmentInstance instance)
    {
        if (!StageAllowsChangeOrTell())
            return false;

        if (mainData.IsKindTaken(suitData, instance))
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

    /// <summary>Puts a preset on.</summary>
    public void tryLoadSuitFromSuitSetting(HeroSuitData suitData, HeroSuitSettingData suitSettingData)
    {
        if (suitSettingData.equipments.Values.All(piece => checkCanEquip(suitData, piece)))
            TryWear(suitData, EquipmentSlot.EquipSlotList.ToDictionary(static slot => slot, suitSettingData.getInstance));
    }

    /// <summary>Puts the game's choice on.</summary>
    public void TryAutoEquip(HeroSuitData suitData)
    {
        if (!StageAllowsChangeOrTell())
            return;

        GuideDataHandler.PostNotification(GuideNotification.ClickEquipmentAutoEquipBtnNotification);
        if (mainData.getAutoEquipInstance(suitData) is { Count: > 0 } better)
            TryWear(suitData, better);
        else if (BetterArmed is { } other)
            Toast.Show("料子最好的，你都穿上了。\n好兵器在第{0}套，点战斗下方的小兵器就换。", other.id);
        else
            Toast.Show("你已经穿上当前最强的装备了！");
    }

    /// <summary>
    /// Changes these slots of the loadout. Asks first if that takes a piece from the other loadout, empties a slot, or makes the hero weaker now.
    /// </summary>
    public void TryWear(HeroSuitData suitData, Dictionary<int, EquipmentInstance?> pieces)
    {
        List<string> warnings = [];
        if (pieces.Values.Any(piece => piece?.IsFreeFor(suitData.id) == false))
            warnings.Add(LocalizedUtils.StringForKey("该设置中的某些装备已经在另一套装中装备上了，继续装备将会将其从另一套装中卸下，确定吗？"));

        // A preset's piece may have been dismantled long ago.
        var bared = pieces.Where(slot => slot.Value == null && suitData.getInstance(slot.Key) != null)
            .Select(static slot => Equipment.GetNameById(slot.Key)).ToList();
        if (bared.Count > 0)
            warnings.Add(LocalizedUtils.Format("该设置里没有{0}，身上穿的会被脱下，确定吗？", StringConvert.colorString(string.Join("、", bared))));

        var title = LocalizedUtils.StringForKey(warnings.Count > 0 ? "装备冲突" : "提示");
        if (LossBy(suitData, suitData.With(pieces)) is { } loss)
            warnings.Add(loss);

        if (warnings.Count == 0)
            PutOn();
        else
            PopupManager.Instance.ShowWindow(new BattleAlertWindow(title, string.Join('\n', warnings), PutOn, null)); // the page behind it keeps its numbers

        void PutOn() => TellGainsOf(() => mainData.Wear(suitData, pieces));
    }

    /// <summary>Borrows what an ally wears. Asks first if it makes the hero weaker on the road, since he keeps it for some stages.</summary>
    public void TryBorrow(HeroSuitData lent, Action borrow)
    {
        if (LossBy(SuitOfRoad, lent) is { } loss)
            PopupManager.Instance.ShowWindow(new BattleAlertWindow(LocalizedUtils.StringForKey("提示"), loss, borrow, null));
        else
            borrow();
    }

    /// <summary>Whether the game's choice makes the hero stronger now.</summary>
    public bool GainsByAutoEquip(HeroSuitData suitData) => battleObject.stageObj is not { canToggleWeapon: false }
        && Compare(suitData, suitData.With(mainData.getAutoEquipInstance(suitData))) is var (before, after) && Strength(after) > Strength(before);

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
    private static double Strength((double Attack, double Health) values) => values.Attack * values.Health;

    /// <summary>The question whether he wants to be weaker; null if he won't be.</summary>
    private string? LossBy(HeroSuitData worn, HeroSuitData other)
    {
        var (before, after) = Compare(worn, other);
        return Strength(after) < Strength(before)
            ? LocalizedUtils.Format("{0}\n{1}\n换上这几件，眼下会更弱。要换上吗？",
                Change(BattleProperty.Attack, before.Attack, after.Attack), Change(BattleProperty.Health, before.Health, after.Health))
            : null;

        static string Change(string property, double before, double after) => LocalizedUtils.Format(
            "{0} {1} → {2}", BattleProperty.getPropertyName(property), ObjectConvert.toMPString(before), ObjectConvert.toMPString(after));
    }

    private ((double Attack, double Health) Before, (double Attack, double Health) After) Compare(HeroSuitData worn, HeroSuitData other)
    {
        var hero = battleObject.hero;
        var values = hero.Wearing(() => (hero.ins.attack, hero.ins.maxHealth), worn, other);
        return (values[0], values[1]);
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
