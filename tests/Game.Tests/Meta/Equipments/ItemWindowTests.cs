/*
 * Checks the item screens from the outside: a test gives the player pieces through the hub, opens
 * a window, taps its buttons, and then compares what the hub holds with what the window shows. The
 * constructor first clears the unworn pieces, so lists and counts in a test follow from what that
 * test gains. Balances and prices are read before the tap that changes them, since they depend on
 * the current state. Many taps come twice, to prove that a second click neither pays nor consumes
 * again. Frames, Play and PlayUntil let windows and lists catch up between a change and its
 * assertion.
 */
using EquipmentUI;

namespace Game.Tests.Meta;

/// <summary>Levels, stars, skills, resets and dismantling, by taps in the item window and what opens from it.</summary>
public sealed class ItemWindowTests : GameTest
{
    private const int TwoStarSword = 2200, OtherSword = 2209, FourStarSword = 2405, FiveStarSword = 2500, WeaponNotes = 17004;

    /// <summary>
    /// Runs before each test, because xUnit builds a new instance of the class for each one. Only
    /// worn pieces survive it, which is what makes exact list contents and row counts below
    /// predictable.
    /// </summary>
    public ItemWindowTests()
    {
        EnterAs(SamplePlayer.Mid);
        foreach (var spare in Hub.getEquipmentInstances().Where(static piece => !piece.equiped))
            Hub.removeEquipmentInstance(spare);
    }

    private static double Iron => Hub.resourceShowCount(Resource.Iron);

    /// <summary>
    /// The button asks 22, so 30 iron leaves 8. The next level costs 29.2, and the second tap must
    /// therefore change neither the level nor the iron.
    /// </summary>
    [Fact]
    public void A_level_costs_what_the_button_shows_and_reaches_the_fighting_hero_at_once()
    {
        var sword = Gain(TwoStarSword);
        Main.tryEquipEquipment(Hub.heroData.suitData!, sword);
        Main.uiNode.eduTab = EduTab.Equipment;
        Frames(3);
        Tap(Main.uiNode.equipNode.heroEquipNode.slotNode0);
        Tap(Open<EquipmentWindow>().viewNode.viewNode.upgradeLevelBtn);
        var view = Open<EquipmentUpgradeWindow>().viewNode;
        SetIron(30);
        // Read after equipping and before paying, so the rise can only come from the new level and
        // not from putting the sword on.
        var attack = Fight.hero.ins.attack;
        Assert.Equal(("22", "NO"), (view.btn.resourceLabel.Text, view.hasYiJian.SelectedPage));

        Tap(view.btn);
        Assert.Equal((2, 8), (sword.level, Iron));
        Assert.True(Fight.hero.ins.attack > attack);

        Tap(view.btn);
        Assert.Equal((2, 8), (sword.level, Iron));
    }

    [Fact]
    public void All_levels_at_once_are_paid_once_and_a_held_button_stops_at_the_top()
    {
        // Both swords are gained here, but the second stays at level 1 until the held button is
        // tried on it.
        var (first, second) = (Gain(TwoStarSword), Gain(TwoStarSword));
        SetIron(100); // 22 + 29.2 + 36.62
        var view = Open(new EquipmentUpgradeWindow(first)).viewNode;
        // The three prices add up to 87.82, yet the button shows 87 and 87 is what gets paid: 100
        // - 87 leaves 13. Three levels above the first give level 4.
        Assert.Equal("87", view.yjBtn.resourceLabel.Text);
        Twice(view.yjBtn);
        Assert.Equal((4, 13), (first.level, Iron));

        Popups.HideAllWindow();
        SetIron(10_000);
        // Asked for before the button is touched, because the price runs from the sword's present
        // level to 20.
        var price = second.getUpgradeCostToTargetLevel(20);
        var button = Open(new EquipmentUpgradeWindow(second)).viewNode.btn;
        // A touch that begins and is not ended here is what holds the button down. Four seconds of
        // play then let it repeat until level 20, and paying exactly the computed price shows that
        // it stopped there.
        Touch(InputKind.TouchBegan, button.ToRoot(button.Size / 2));
        Play(4);
        Assert.Equal(20, second.level);
        Assert.Equal(10_000 - price, Iron, 3);
    }

    [Fact]
    public void A_third_star_takes_exactly_two_free_spares()
    {
        var sword = AtTopLevel(TwoStarSword);
        // Candidates that must not be eaten: one worn, one locked and one already raised by a
        // star. The first two are listed but refused when picked, while the raised one is not
        // listed.
        var (worn, locked, starred) = (Gain(OtherSword), Gain(OtherSword), Gain(OtherSword));
        var free = new[] { Gain(OtherSword), Gain(18100), Gain(OtherSword) };
        var tooFine = Gain(18200);
        Main.tryEquipEquipment(Hub.heroData.suitData!, worn);
        Hub.setEquipmentProtected(locked, true);
        Hub.upgradeEquipmentInstanceQuality(starred, 1);

        Tap(Open(new EquipmentWindow(sword)).viewNode.viewNode.upgradeStarBtn);
        var star = Open<EquipmentStarWindow>();
        Tells("材料不足\n需要2個2星的劍", () => Tap(star.viewNode.btn));
        Tap(star.viewNode.materialList.GetItem(0)!);
        var picker = Open<EquipmentMaterialWindow>();
        // Worn, locked and the three free pieces make five. The starred sword and the 18200 piece
        // are left out, while the 18100 piece counts as a material beside the swords.
        Assert.Equal(5, picker.equipList.Count);
        Tells("該裝備已被穿戴，不能作為材料", () => Pick(picker, worn));
        Tells("該裝備已被鎖定，不能作為材料", () => Pick(picker, locked));
        Pick(picker, free[0]);
        Pick(picker, free[1]);
        // Two are chosen already, so a third pick is answered with a message and does not replace
        // one of them.
        Tells("材料的數量已經足夠，可以去升星了", () => Pick(picker, free[2]));
        Tap(picker.viewNode.btn);
        PlayUntil(() => Top == star);

        // Locks a piece after it was chosen: the upgrade has to check its materials again when the
        // button is tapped, not only in the picker. The choice itself survives, since unlocking is
        // enough for the next tap to succeed without another pick.
        Hub.setEquipmentProtected(free[0], true);
        Tap(star.viewNode.btn);
        Assert.Equal(EquipmentQuality.Q2, sword.quality);
        Hub.setEquipmentProtected(free[0], false);
        Twice(star.viewNode.btn);
        // A new star puts the level back to 1 and raises the top level to 25.
        Assert.Equal((EquipmentQuality.Q3, 1, 25), (sword.quality, sword.level, sword.maxLevel));
        // Filters everything that could have been consumed, so this fails both when a chosen piece
        // survives and when an unchosen one is taken.
        Assert.Equal(free[..2], free.Concat([worn, locked, starred, tooFine]).Where(static piece => piece.deleted));

        // The star window does not take touches at once after the upgrade, so the tap that leads
        // back has to wait for it.
        PlayUntil(() => star.Touchable);
        Tap("btn");
        Assert.Equal("等級1/25", Open<EquipmentWindow>().viewNode.viewNode.levelLabel.Text);
    }

    [Fact]
    public void The_hand_passes_over_what_cannot_be_picked_and_never_traps_the_player()
    {
        var (sword, locked, named, free) = (AtTopLevel(TwoStarSword), Gain(OtherSword), Gain(OtherSword), Gain(OtherSword));
        Hub.setEquipmentProtected(locked, true);
        Hub.setSuitSettingSlot(Hub.heroData, Hub.heroData.suitData!.suitSettingList[0], EquipmentSlot.Weapon, named);
        // The list is set by hand to put the locked piece and the one named in a preset ahead of
        // the free one. The guide has to skip two rows before it reaches something that can be
        // picked.
        var picker = Open(new EquipmentMaterialWindow(sword, []) { equipList = [locked, named, free] });
        GuideDataHandler.Instance.IsGuiding = true;
        picker.startGestureGuide();
        // While guiding, closing is refused until a piece is picked. If the hand pointed at a
        // refused row, the player could neither pick nor leave.
        Tap(picker.viewNode.closeButton);
        Play(0.5);
        Assert.Same(picker, Top);

        Pick(picker, free);
        Tap(picker.viewNode.closeButton);
        PlayUntil(() => Top != picker);
    }

    /// <summary>
    /// A copy adds 1 to either sword. The notes add 2 to the four-star one, giving 1 + 2 = 3, but
    /// only 1 to the five-star one, giving 1 + 1 = 2.
    /// </summary>
    [Theory]
    [InlineData(FourStarSword, 3)]
    [InlineData(FiveStarSword, 2)]
    public void A_copy_raises_one_level_and_notes_two_below_five_stars(int kind, int levels)
    {
        var (sword, copy, notes) = (Gain(kind), Gain(kind), Gain(WeaponNotes));
        var window = Open(new EquipmentUpgradeSkillWindow(sword));
        Tap(window.viewNode.btn);
        var picker = Open<EquipmentUpgradeSkillMaterialWindow>();
        Tap(picker.viewNode.list.GetItem(0)!);
        Tap(picker.viewNode.list.GetItem(1)!);
        Tap(picker.viewNode.btn);
        PlayUntil(() => Top == window);

        // Copy and notes are consumed by the first click, so the second has nothing left to spend
        // and the total must not grow further.
        Twice(window.viewNode.btn);
        Assert.Equal((levels, true, true), (sword.totalActualSkillLevel, copy.deleted, notes.deleted));
        // A result window appears for each skill that went above level 1. They are closed one
        // after another, otherwise the skill window would not be on top again.
        foreach (var _ in sword.getISkillList().Where(static skill => skill.level > 1))
        {
            Tap(Open<EquipmentUpgradeSkillResultWindow>().viewNode.btn);
            Play(0.5);
        }

        Assert.Same(window, Top);
        Assert.True(window.viewNode.btn.Greyed);
    }

    [Fact]
    public void A_reset_gives_what_it_promised_and_takes_one_stone()
    {
        var sword = AtTopLevel(TwoStarSword);
        Give("resetStone2", 2);
        Assert.Equal(0, Open(new EquipmentResetWindow(Gain(OtherSword))).viewNode.selectBoxList.ItemCount); // it gets nothing back
        var (iron, stones) = (Iron, Hub.resourceShowCount(Resource.ResetStone2));
        var window = Open(new EquipmentResetWindow(sword));
        // Taken before the box is ticked, as Promised reads the window's current reward list.
        // Ticking it raises the returned share from 0.5 to 0.9, which is 1.8 times as much.
        var plain = Promised();
        Tap(window.viewNode.selectBoxList.GetItem(0)!);
        Assert.Equal(0.9 / 0.5, Promised() / plain, 2);

        Tap(window.viewNode.btn);
        // Confirms twice in one frame. A second reset would cost another stone, and the stone
        // count below would then be two lower instead of one.
        Twice(Open<SimpleAlertWindow>().ConfirmButton);
        Open<RewardWindow>().CloseBtnEvent();
        Play(3);
        Assert.Equal((1, iron + Promised(), stones - 1), (sword.level, Iron, Hub.resourceShowCount(Resource.ResetStone2)));

        // Reads the list anew at each call, so it follows the ticked box. Single also requires
        // that exactly one resource is promised.
        double Promised() => window.rewardList.Single(static entry => entry.rewardType == SimpleRewardType.Resource).count;
    }

    [Fact]
    public void Dismantling_by_stars_spares_what_the_player_keeps_and_pays_once()
    {
        // Only the first two may go. The others are kept for being locked, levelled, of more
        // stars, of a favourite kind, or named in a preset.
        var (first, second, locked, raised) = (Gain(OtherSword), Gain(OtherSword), Gain(OtherSword), AtTopLevel(OtherSword));
        var finer = Gain(FourStarSword);
        Hub.setEquipmentProtected(locked, true);
        var favourite = Gain(TwoStarSword);
        Hub.setEquipmentFavor(favourite.equipmentData!, true);
        var kept = Gain(OtherSword);
        Hub.setSuitSettingSlot(Hub.heroData, Hub.heroData.suitData!.suitSettingList[0], EquipmentSlot.Weapon, kept);
        var (iron, each) = (Iron, Hub.getIronByDisassembleEquipment(first));
        var view = Open(new EquipmentDisassemblyWindow(Equipment.Weapon)).viewNode;
        Tap(view.starList.GetItem(EquipmentQuality.Q2)!);
        // With two clicks the payment must still be twice the price of one sword. A repeated
        // payout would exceed the tolerance of 1.
        Twice(view.btn);
        Open<RewardWindow>().CloseBtnEvent();
        Play(3);

        Assert.Equal([first, second], new[] { first, second, locked, raised, finer, favourite, kept }.Where(static piece => piece.deleted));
        Assert.Equal(iron + 2 * each, Iron, tolerance: 1);

        // Refusal has to come first, because agreeing destroys the piece. A preset piece can be
        // dismantled, but only after the question is confirmed; on refusal the button leaves it
        // alone.
        foreach (var agrees in new[] { false, true })
        {
            Tap(view.list.Children.OfType<EquipmentDisassemblyCellNode>().Single(cell => cell.instance == kept));
            var question = Open<SimpleAlertWindow>();
            Tap(agrees ? question.ConfirmButton : question.CancelButton);
            Play(1);
            Tap(view.btn);
            Assert.Equal(agrees, kept.deleted);
        }
    }

    [Fact]
    public void The_list_opens_on_the_worn_kind_and_follows_what_happens_to_its_pieces()
    {
        var (notes, weak, fine) = (Gain(WeaponNotes), Gain(TwoStarSword), Gain(FiveStarSword));
        var suit = Hub.heroData.suitData!;
        var worn = suit.getInstance(EquipmentSlot.Weapon)!;
        var window = Open(new EquipmentWindow(suit, EquipmentSlot.Weapon));
        // The worn piece leads although the five-star sword is finer; the rest follow from fine to
        // weak, with the notes last.
        Assert.Equal([worn, fine, weak, notes], window.equipmentList);

        Tap(window.viewNode.listNode.list.GetItem(1)!);
        Tap(window.viewNode.viewNode.equipBtn);
        // On a worn piece this button takes it off, as the end of the test shows. The second tap
        // of a double click must not undo the first, so the sword is still worn afterwards.
        Tap(window.viewNode.viewNode.equipBtn); // a double click
        Assert.Equal((fine, false), (suit.getInstance(EquipmentSlot.Weapon), fine.isNew));
        // Equipping does not reorder the open list: the sword keeps its place and its selection,
        // though it is now the worn one.
        Assert.True(((EquipmentCellNode)window.viewNode.listNode.list.GetItem(1)!).Selected);

        // A weapon worn in the other loadout. The button takes it off there, while the page stays
        // on "weapon" because this loadout still has its own.
        var others = Hub.heroData.suitList.Single(other => other != suit).weapon!;
        window.selectEquipment(others);
        Play(1);
        Tap(window.viewNode.viewNode.equipBtn);
        Assert.Equal((false, "weapon"), (others.equiped, window.viewNode.viewNode.type.SelectedPage)); // he still wears one here
        Hub.removeEquipmentInstance(others);

        window.selectEquipment(fine);
        Play(1);
        Tap(window.viewNode.viewNode.equipBtn);
        Assert.Equal("none", window.viewNode.viewNode.type.SelectedPage);
        Hub.removeEquipmentInstance(weak);
        Frames(2);
        // The weak sword left the open list without a reload by the test. The former weapon now
        // stands behind the finer sword, as neither is worn any more.
        Assert.Equal([fine, worn, notes], window.equipmentList);
        var merged = Gain(FourStarSword);
        Frames(2);
        Assert.Contains(merged, window.equipmentList);
    }

    [Fact]
    public void A_row_of_all_pieces_equips_into_the_first_loadout_with_room()
    {
        var page = EquipCheckNode.CreateInstance()!;
        Open(new EquipmentWindow(Gain(TwoStarSword))).viewNode.AddChild(page);
        page.reload(Main);
        Tap(page.weapon);
        Frames(2);
        var blade = Gain(3200);
        Frames(2);
        // The two pieces gained here and the two weapons still worn in the loadouts. The blade
        // came after the page was filled, so the count also shows that the page follows new
        // pieces.
        Assert.Equal(4, page.list3.ItemCount);
        Tells("請先卸下一件裝備", () => Tap(Row().equipBtn));

        // With both loadouts armed the row could only ask for room. Once this one has an empty
        // weapon slot, the same button puts the blade there.
        var second = Hub.heroData.suits[2];
        Hub.uneqiupEquimentFromSuit(Hub.heroData, second.getInstance(EquipmentSlot.Weapon)!);
        Frames(2);
        Tap(Row().equipBtn);
        Assert.Same(blade, second.getInstance(EquipmentSlot.Weapon));

        // Looks the row up by the blade's index in the hub's list, which has the same order as the
        // page. It is repeated for each tap because equipping and removing can move rows.
        EquipCheckListCellNode Row() =>
            (EquipCheckListCellNode)page.list3.GetItem(Hub.getEquipmentInstanceList(Equipment.Weapon, -1).IndexOf(blade))!;
    }

    [Fact]
    public void The_handbook_tells_what_a_new_piece_gives()
    {
        // Gains one piece of each kind in the data and compares its text with the one built from
        // the config alone, so a kind whose two descriptions drift apart fails.
        foreach (var kind in Hub.equipmentDataRoot.dataList)
            Assert.Equal(Gain(kind.id).getPropertyDesc(), kind.config.getInitPropertyDesc());
    }

    private static EquipmentInstance Gain(int id) => Hub.addEquipmentInstance(id, RewardChannel.Mail)!;

    private static EquipmentInstance AtTopLevel(int id)
    {
        var piece = Gain(id);
        Hub.upgradeEquipmentInstanceLevel(piece, piece.maxLevel);
        return piece;
    }

    /// <summary>
    /// Adds the difference, which is negative when the player has more than the wanted count.
    /// </summary>
    private static void SetIron(double count) => Hub.addResource(Resource.Iron, count - Iron);

    /// <summary>
    /// The picker shows rows in the order of equipList, so the index there is the row to tap. The
    /// piece must be in that list.
    /// </summary>
    private static void Pick(EquipmentMaterialWindow picker, EquipmentInstance spare) =>
        Tap(picker.viewNode.list.GetItem(picker.equipList.IndexOf(spare))!);

    /// <summary>Two clicks within one frame, before anything can cover the button.</summary>
    private static void Twice(UIObject button)
    {
        button.Clicked.Raise();
        button.Clicked.Raise();
    }
}
