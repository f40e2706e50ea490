/*
 * Drives the equipment tab of a running game through taps and hub calls, then compares the page,
 * the hub's loadouts and the hero in battle. The constructor enters as a mid-game player, puts on
 * the first loadout and opens the tab, and it does so anew for every test. Changes go through
 * Main, the hub or a button, and Play or Frames lets the game run until the screen has followed.
 * Where the game asks first, a test checks that nothing has changed before the answer.
 */
using EquipmentUI;

namespace Game.Tests.Meta;

/// <summary>The equipment tab, by taps: loadouts, sets and presets.</summary>
public sealed class HeroEquipPageTests : GameTest
{
    private const int FirstSwordSet = 220;

    public HeroEquipPageTests()
    {
        EnterAs(SamplePlayer.Mid);
        // The first loadout is put on before the tab opens, so every test starts from the same
        // one, whatever the sample player wore.
        Hub.setSuit(Hub.heroData, First);
        Main.uiNode.eduTab = EduTab.Equipment;
        Frames(3);
    }

    private HeroEquipMainNode Page => Main.uiNode.equipNode;

    /// <summary>
    /// First and Second are looked up by number and stay the same two loadouts, whichever of them
    /// the hero is wearing.
    /// </summary>
    private HeroSuitData First => Hub.heroData.suits[1];

    private HeroSuitData Second => Hub.heroData.suits[2];

    private Hero Hero => Main.battleObject.hero;

    [Fact]
    public void The_third_piece_of_a_set_raises_health_until_it_comes_off()
    {
        // With everything off, the title's count and the set's bonus come from the pieces put on
        // here alone.
        TakeAllOff();
        var set = EquipmentSuitDataHandler.Instance.configRoot.getConfig(FirstSwordSet)!;
        var pieces = set.equipmentIds.Take(3).Select(Gain).ToList();
        pieces.Take(2).ToList().ForEach(piece => Main.tryEquipEquipment(First, piece));
        // Measured with two pieces on. The third brings health of its own as well, so the health
        // rate is compared too; that shows the bonus of the set itself.
        var (health, rate) = (Hero.ins.maxHealth, Hero.getProperty(BattleProperty.HealthRate));
        Assert.EndsWith("2/5", Page.titleBtn.Text);

        Main.tryEquipEquipment(First, pieces[2]);
        Assert.EndsWith("3/5", Page.titleBtn.Text);
        // A page built after the change has to work out the count by itself, having missed the
        // moment at which the piece was put on.
        var pageMadeLater = HeroEquipMainNode.CreateInstance()!;
        pageMadeLater.reload(Main);
        Assert.EndsWith("3/5", pageMadeLater.titleBtn.Text);
        pageMadeLater.Dispose();
        Assert.True(Hero.getProperty(BattleProperty.HealthRate) > rate);
        Assert.True(Hero.ins.maxHealth > health);

        Hub.uneqiupEquimentFromSuit(Hub.heroData, pieces[2]);
        Assert.Equal(health, Hero.ins.maxHealth, 3);
        Assert.Null(Page.heroEquipNode.equipSlotNodeList[pieces[2].config.type].equipmentInstance);
    }

    [Fact]
    public void A_look_at_another_loadout_that_fails_leaves_his_own_on()
    {
        var attack = Hero.ins.attack;
        // The function runs while the hero wears the second loadout. Its exception must come
        // through, and loadout, attack and the fresh flag must be back as they were.
        Assert.Throws<InvalidOperationException>(() => Hero.Wearing<int>(static () => throw new InvalidOperationException(), Second));
        Assert.Equal((First, attack, false), (Hub.heroData.suitData, Hero.ins.attack, Hero.countsAsFresh));
    }

    [Fact]
    public void The_games_choice_goes_on_at_once_if_it_is_stronger_and_after_a_question_if_it_is_not()
    {
        // Brings the hero to the game's own choice first. The sample's outfit may be stronger than
        // that choice, so a question is answered if one comes up.
        Tap(Page.heroEquipNode.autoEquipBtn);
        if (Top is BattleAlertWindow weaker)
            Tap(weaker.ConfirmButton);
        Play(1);
        var worn = Worn();
        var (attack, health, left) = (Hero.ins.attack, Hero.ins.maxHealth, Hero.ins.currentHealth);
        // Its stars put it first in the automatic choice, yet at its first level it makes the hero
        // weaker, and that is what brings up the question below.
        Gain(15511); // five stars, but never raised
        Assert.False(Main.GainsByAutoEquip(First));

        Tap(Page.heroEquipNode.autoEquipBtn);
        Tap(Open<BattleAlertWindow>().CancelButton);
        Play(1);
        Assert.Equal(worn, Worn());
        Assert.Equal((attack, health, left), (Hero.ins.attack, Hero.ins.maxHealth, Hero.ins.currentHealth));

        Tap(Page.heroEquipNode.autoEquipBtn);
        Tap(Open<BattleAlertWindow>().ConfirmButton);
        Play(1);
        Assert.NotEqual(worn, Worn());
        // Strength is judged by attack times health, so one of the two may rise as long as the
        // product falls.
        Assert.True(Hero.ins.attack * Hero.ins.maxHealth < attack * health);

        // Reads the slots in a fixed order with null for an empty one, so two lists can be
        // compared place by place.
        List<EquipmentInstance?> Worn() => [.. EquipmentSlot.EquipSlotList.Select(First.getInstance)];
    }

    [Fact]
    public void A_sets_button_asks_before_it_strips_the_other_loadout_and_weakens_the_hero()
    {
        var set = EquipmentSuitDataHandler.Instance.configRoot.getConfig(FirstSwordSet)!;
        // Dismantling every piece of the set leaves just the three gained below, so the button has
        // no other piece to choose. One of them is then worn by the second loadout.
        Hub.disassembleEquipment([.. set.equipmentIds.SelectMany(id => Hub.equipmentDataRoot.getData(id)!.instanceDatas)]);
        var pieces = set.equipmentIds.Skip(1).Take(3).Select(Gain).ToList();
        Hub.setSuitSlot(Second, pieces[0].config.type, pieces[0]);
        var (worn, health) = (Worn(), Hero.ins.maxHealth);
        var window = Open(new SuitBonusWindow());
        window.viewNode.suit.SelectedIndex = WeaponCategory.Sword - 1;
        Play(1);
        // A bonus from the fight is active while the question is asked; its "before" figures still
        // have to match the labels on the page.
        Hero.setPropertyExtraRate(BattleProperty.AttackRate, "a moment of the fight", 0.2);

        Tap(SetRow().btn);
        var question = Open<BattleAlertWindow>();
        var text = question.mainNode!.adapterNode.contentNode.contentLabel.Text;
        Assert.Contains("另一套裝", text);
        Assert.Contains($"攻擊力 {Shown(0)} →", text);
        Assert.Contains($"血量 {Shown(1)} →", text);
        Assert.Equal(worn, Worn());
        Tap(question.CancelButton);
        Play(1);
        Assert.Equal((health, true), (Hero.ins.maxHealth, worn.SequenceEqual(Worn())));

        Tap(SetRow().btn);
        Confirm("會更弱");
        Assert.Equal((true, true), (Hero.ins.maxHealth < health, pieces.TrueForAll(piece => First.getInstance(piece.config.type) == piece)));

        // Searches the list at each call, so the second tap does not depend on a row found before
        // the question.
        SuitBonusCellNode SetRow() => window.viewNode.suitList.Children.OfType<SuitBonusCellNode>()
            .First(row => row.nameLabel.Text.StartsWith($"{LocalizedUtils.StringForKey(set.name)}加成", StringComparison.Ordinal));

        // Entry 0 of the property list is attack and entry 1 is health.
        string Shown(int property) => ((HeroStrengthLabel)Page.heroInfoNode.propertyNodeList.GetItem(property)!).countLabel.Text;

        List<EquipmentInstance?> Worn() => [.. Hub.heroData.suitList.SelectMany(static suit => EquipmentSlot.EquipSlotList.Select(suit.getInstance))];
    }

    [Fact]
    public void The_hero_wears_the_viewed_loadout_only_while_the_tab_is_open()
    {
        var look = Page.heroSaNode.animeNode.skinConfig;
        Tap(Page.suit2Btn);
        Assert.Same(Second.weapon, Hub.heroData.weaponInstance);
        Assert.Same(Second.weapon, Page.heroEquipNode.slotNode0.equipmentInstance);
        Assert.NotSame(look, Page.heroSaNode.animeNode.skinConfig);

        Tap(Page.closeButton);
        // Closing the tab gives the hero his first loadout back. The page remembers the one that
        // was viewed, and opening the tab again puts it on.
        Assert.Same(First, Hub.heroData.suitData);

        Main.uiNode.eduTab = EduTab.Equipment;
        Assert.Same(Second, Hub.heroData.suitData);
    }

    [Fact]
    public void A_tap_on_the_weapon_in_battle_changes_weapon_look_and_skills()
    {
        Tap(Page.closeButton);
        Play(1);
        var bar = Main.battleUINode.equipmentSkillNode;
        var look = Hero.heroNode.sa!.state.Data;
        Tap(bar.clickArea);
        // The change of weapon is not immediate, so the test waits for it, then gives the look and
        // the skill bar another moment.
        PlayUntil(() => Hero.curWeaponData == Second.weapon);
        Play(1);
        Assert.NotSame(look, Hero.heroNode.sa!.state.Data);
        Assert.Equal(Second.weapon!.activeSkills.Count + Second.weapon.abilitys.Count, bar.skillList.ItemCount);
    }

    [Fact]
    public void Both_loadouts_cannot_hold_the_same_kind_of_weapon()
    {
        // The twin is a new piece of the kind that the second loadout holds, so putting it into
        // the first would give both the same kind.
        var (own, twin) = (First.weapon, Gain(Second.weapon!.config.id));
        Tells("不能裝備兩種同樣類型的武器", () => Main.tryEquipEquipment(First, twin));
        Assert.Same(own, First.weapon);

        Hub.uneqiupEquimentFromSuit(Hub.heroData, own!);
        // The first loadout now has an empty weapon slot, but the twin still clashes with the
        // second, so no loadout takes it and null comes back. The old weapon has no such clash and
        // returns to the first.
        Assert.Null(Hub.equipEquipment(twin)); // as a reward
        Assert.Same(First, Hub.equipEquipment(own!));
    }

    [Fact]
    public void A_preset_asks_before_it_takes_from_the_other_loadout_and_forgets_what_was_dismantled()
    {
        var (helmet, boots) = (First.getInstance(EquipmentSlot.Helmet)!, First.getInstance(EquipmentSlot.Boot)!);
        Tap(Page.heroEquipNode.suitSettingBtn);
        Open<SuitSettingWindow>();
        // Nothing is saved in the preset yet, so loading is refused with a hint. Right after
        // saving, the preset equals what is worn and loading has nothing to do.
        Tells("請先設定至少一件裝備，點擊左側欄位可以設定相應裝備。", () => Tap("loadBtn"));
        Tap("saveBtn");
        Tells("當前套裝已裝備", () => Tap("loadBtn"));

        // Two things now differ from the preset: the helmet has moved to the second loadout, and
        // the boots no longer exist.
        Hub.setSuitSlot(Hub.heroData, Second, EquipmentSlot.Helmet, helmet);
        Hub.uneqiupEquimentFromSuit(Hub.heroData, boots);
        Hub.disassembleEquipment([boots]);
        Tap("loadBtn");
        // Until the question is confirmed the helmet stays where it is.
        Assert.Null(First.getInstance(EquipmentSlot.Helmet));
        Confirm("另一套裝");
        Assert.Same(helmet, First.getInstance(EquipmentSlot.Helmet));
        Assert.Null(First.getInstance(EquipmentSlot.Boot));
        Assert.False(First.suitSettingList[0].containsEquip(boots));

        // New boots of the same kind are not the dismantled ones. The preset now has an empty
        // place there, so loading asks before it takes them off.
        Hub.setSuitSlot(Hub.heroData, First, EquipmentSlot.Boot, Gain(boots.config.id));
        Tap("loadBtn");
        Assert.NotNull(First.getInstance(EquipmentSlot.Boot));
        Confirm("該設定裡沒有");
        Assert.Null(First.getInstance(EquipmentSlot.Boot));
    }

    [Fact]
    public void The_weapons_card_follows_its_levels_and_a_reset()
    {
        var weapon = First.weapon!;
        Hub.upgradeEquipmentInstanceLevel(weapon, 5);
        Assert.Contains($"{weapon.level}/{weapon.maxLevel}", Page.heroEquipNode.weaponLevelLabel.Text);
        Hub.resetEquipment(weapon);
        // A reset sets the level back to 1 and leaves maxLevel alone; the label has to follow
        // without the page being opened again.
        Assert.Contains($"1/{weapon.maxLevel}", Page.heroEquipNode.weaponLevelLabel.Text);
    }

    [Fact]
    public void The_bar_of_the_attack_shows_how_much_of_it_the_equipment_gives()
    {
        var attack = (HeroStrengthLabel)Page.heroInfoNode.propertyNodeList.GetItem(0)!;
        var (equipment, book) = (attack.bar.equipment.Width, attack.bar.book.Width);
        // The parts together have to be wider than the equipment's share alone, yet fit inside the
        // bar.
        Assert.InRange(attack.bar.Children.Sum(static part => part.Width), equipment + 1, attack.bar.Width);

        TakeAllOff();
        Assert.Equal(0, attack.bar.equipment.Width);
        // Without equipment the total is smaller, so the book's share of the bar must not shrink.
        Assert.True(equipment > 0 && attack.bar.training.Width > 0 && attack.bar.book.Width >= book);
    }

    [Fact]
    public void A_loadouts_mark_and_a_tasks_hand_follow_the_iron()
    {
        // With one sword on the second loadout and nothing on the first, the iron can light the
        // mark of the second alone.
        TakeAllOff();
        var sword = Gain(2200);
        Main.tryEquipEquipment(Second, sword);
        Give("iron", 1000);
        Assert.Equal("upgrade", Page.suit2Btn.redPointStatus.SelectedPage);
        Assert.Equal("none", Page.suit1Btn.redPointStatus.SelectedPage);

        Main.uiNode.eduTab = EduTab.None;
        Assert.True(Main.doTaskGuideActionByTaskType(TaskType.SJZB));
        // The hand starts on the sword's slot; after that is tapped it moves on to the upgrade
        // button in the window.
        Assert.Same(sword, ((HeroEquipSlotNode)Main.curGestureObj!).equipmentInstance);
        Play(1);
        Tap(Page.heroEquipNode.slotNode0);
        var window = Open<EquipmentWindow>();
        PlayUntil(() => Main.curGestureObj == window.viewNode.viewNode.upgradeLevelBtn);
        Play(0.7);
        Assert.True(Main.gestureNode!.Visible);
    }

    [Theory]
    [InlineData(1, "現在暫時沒有可升級的裝備，獲得更多的隕鐵後再來吧")]
    [InlineData(99, "沒有裝備可升級了，升星或換件新的再來吧")]
    public void A_task_blames_the_iron_only_where_more_of_it_would_help(int level, string told)
    {
        // upgradeLevel takes a difference, which is negative where a piece stands above the wanted
        // level. 99 is cut to each piece's own maximum, so no piece can rise further and more iron
        // would not help.
        foreach (var piece in Hub.getEquipmentInstances())
            piece.upgradeLevel(Math.Min(level, piece.maxLevel) - piece.level);
        Hub.costResource(Resource.Iron, Hub.totalIron);
        Tells(told, () => Main.doTaskGuideActionByTaskType(TaskType.SJZB));
    }

    [Fact]
    public void The_hand_goes_with_the_page_that_it_points_at_and_when_a_window_covers_it()
    {
        Main.setGesture(Page.heroEquipNode.autoEquipBtn);
        Page.tab.SelectedIndex = 2;
        Play(1);
        // The pattern is also false when there is no hand at all, so hidden and missing both pass.
        Assert.False(Main.gestureNode is { Visible: true });
        Page.tab.SelectedIndex = 0;
        Main.setGesture(Page.heroEquipNode.autoEquipBtn);
        Play(1);
        Assert.True(Main.gestureNode is { Visible: true });
        Open(new TaskWindow());
        Play(1);
        Assert.False(Main.gestureNode is { Visible: true });

        PopupManager.Instance.HideAllWindow();
        // The hand is set again before each way of losing it: another page, a window on top and,
        // last, the closing of the tab.
        Main.setGesture(Page.heroEquipNode.autoEquipBtn);
        Play(1);
        Main.uiNode.eduTab = EduTab.None;
        Play(1);
        Assert.False(Main.gestureNode is { Visible: true });
    }

    private EquipmentInstance Gain(int id) => Hub.addEquipmentInstance(id, "test")!;

    private void TakeAllOff()
    {
        // ToList copies the pieces first, because taking one off changes the collection being
        // walked.
        foreach (var piece in Hub.heroData.suitList.SelectMany(static suit => suit.equipments.Values).ToList())
            Hub.uneqiupEquimentFromSuit(Hub.heroData, piece);
    }
}
