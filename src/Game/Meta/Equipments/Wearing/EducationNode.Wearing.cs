namespace EducationUI;

/// <summary>Changes the hero's equipment from a screen, if the battle allows it, and tells the player what he gains.</summary>
public partial class EducationNode
{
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
        var (before, after) = TryOn(suitData, pieces);
        if (LossBy(before, after) is { } loss)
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
        var heroData = mainData.heroData;
        var ofRoad = heroData.suits.GetValueOrDefault(heroData.suitOfRoad) ?? heroData.suitData!; // in the equipment tab he may look at the other one
        var (before, after) = Wearing(ofRoad, hero =>
            (hero.AsFresh(hero.getPropertySnapShot), hero.WithLoan(lent, () => hero.AsFresh(hero.getPropertySnapShot))));
        if (LossBy(before, after) is { } loss)
            PopupManager.Instance.ShowWindow(new BattleAlertWindow(LocalizedUtils.StringForKey("提示"), loss, borrow, null));
        else
            borrow();
    }

    /// <summary>Whether the game's choice makes the hero stronger now.</summary>
    public bool GainsByAutoEquip(HeroSuitData suitData) => battleObject.stageObj is not { canToggleWeapon: false }
        && TryOn(suitData, mainData.getAutoEquipInstance(suitData)) is var (before, after) && Strength(after) > Strength(before);

    /// <summary>Looks at the hero while he wears the loadout for a moment: only he can add up what it gives.</summary>
    public T Wearing<T>(HeroSuitData suit, Func<Hero, T> look)
    {
        var hero = battleObject.hero;
        var (worn, health) = (mainData.heroData.suitData, hero.ins.currentHealth);
        var seen = hero.WithoutLoan(() =>
        {
            try
            {
                mainData.setSuit(mainData.heroData, suit, force: true);
                return look(hero);
            }
            finally
            {
                mainData.setSuit(mainData.heroData, worn, force: true);
            }
        });
        if (hero.ins.currentHealth != health)
            hero.ins.setCurrentHealth(health);
        return seen;
    }

    /// <summary>Uses up a piece at once, or only when the player agrees, if one of his presets names it.</summary>
    public void AskForPresetPiece(EquipmentInstance piece, Action take)
    {
        if (mainData.PresetWith(piece) is { } preset)
            PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
                LocalizedUtils.StringForKey("装备冲突"), LocalizedUtils.Format("「{0}」里有这件，用掉它，那套就穿不齐了。还要用吗？", Markup.Escape(preset.name)), take, null));
        else
            take();
    }

    /// <summary>The question whether he wants to be weaker; null if he won't be.</summary>
    private static string? LossBy(Dictionary<string, double> before, Dictionary<string, double> after)
    {
        return Strength(after) < Strength(before)
            ? LocalizedUtils.Format("{0}\n{1}\n换上这几件，眼下会更弱。要换上吗？", Change(BattleProperty.Attack), Change(BattleProperty.Health))
            : null;

        string Change(string property) => LocalizedUtils.Format(
            "{0} {1} → {2}", BattleProperty.getPropertyName(property), ObjectConvert.toMPString(before[property]), ObjectConvert.toMPString(after[property]));
    }

    /// <summary>How far the hero comes: he must both hit and last.</summary>
    private static double Strength(Dictionary<string, double> values) => values[BattleProperty.Attack] * values[BattleProperty.Health];

    /// <summary>The hero's values in the loadout, and with these pieces in it.</summary>
    private (Dictionary<string, double> Before, Dictionary<string, double> After) TryOn(
        HeroSuitData suitData, Dictionary<int, EquipmentInstance?> pieces) => Wearing(suitData, hero =>
    {
        var worn = mainData.heroData.suitList.ToDictionary(static suit => suit, suit => pieces.Keys.ToDictionary(static slot => slot, suit.getInstance));
        Dictionary<string, double> after;
        try
        {
            mainData.Wear(suitData, pieces);
            after = hero.AsFresh(hero.getPropertySnapShot);
        }
        finally
        {
            foreach (var (suit, own) in worn)
                mainData.Wear(suit, own);
        }

        return (hero.AsFresh(hero.getPropertySnapShot), after); // what a piece had gained in the fight is lost when it comes off
    });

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
