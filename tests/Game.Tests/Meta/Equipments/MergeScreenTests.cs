/*
 * Drives the merge screen from choosing materials to the finished piece, and checks the recipe
 * table itself. Row opens a merge window, switches to a tab and returns one recipe row; its slots
 * lead to a picker, whose choice flows back into the row, and its button asks for confirmation
 * before anything is consumed. The tests then compare counts and deletion marks in the hub.
 * Choices belong to the recipe slots and outlive the picker, so later steps build on them.
 */
using EquipmentUI;

namespace Game.Tests.Meta;

/// <summary>Recipes, by taps on the real content.</summary>
public sealed class MergeScreenTests : GameTest
{
    private const int FourStarFist = 1400, FiveStarFist = 1500, WeakMaterial = 17001, SkillTab = 3, KeyTab = 4;

    public MergeScreenTests() => EnterAs(SamplePlayer.Mid);

    [Fact]
    public void Three_trained_weapons_become_one_with_a_star_more_and_a_locked_one_is_refused()
    {
        // Four, so that three remain for the recipe after one is locked.
        var fists = Enumerable.Range(0, 4).Select(_ => Hub.addEquipmentInstance(FourStarFist, RewardChannel.Merge)!).ToList();
        fists.ForEach(fist => Hub.upgradeEquipmentInstanceSkill(fist, null, 20));
        Hub.setEquipmentProtected(fists[0], true);
        var row = Row<EquipManagerMergeCellNode>(tab: 0, place: 0);
        Tells("這件裝備需要3件符合條件的材料才能合成", () => Tap(row.btn));

        Tap(row.SlotNode(1));
        var picker = Open<EquipMergeMaterialWindow>().viewNode;
        Tells(LocalizedUtils.StringForKey("该装备已被锁定,不能作为材料"), () => Tap(Cells(picker).Single(cell => cell.instance == fists[0])));
        // Lets the picker choose for itself. It has to pass over the locked piece and take the
        // three others, which the deletion marks below confirm.
        Tap(picker.selectBtn);
        Tap(picker.btn);
        Open<EquipMergeWindow>();
        Tap(row.btn);
        Confirm("永久消失");
        // Asks for the same recipe directly, without going through the row. The materials are
        // spent by then, so it must produce nothing: one five-star fist in the end, not two.
        Main.mergeEquipment(Hub.equipmentDataRoot.mergeList[0], row); // a second click
        // The animation window first has to hold its result and take touches; a tap on the result
        // before that would be lost.
        PlayUntil(() => Top is EquipMergeAniWindow { Touchable: true, instances.Count: > 0 });
        Tap(((EquipMergeAniWindow)Top!).viewNode.resultNode.btn);
        Open<EquipMergeWindow>();

        Assert.Equal([false, true, true, true], fists.Select(static fist => fist.deleted));
        Assert.Equal(1, Owned(FiveStarFist));
        Assert.True(row.btn.Greyed);
    }

    [Fact]
    public void A_chosen_piece_that_joins_a_preset_leaves_the_recipe()
    {
        var row = Row<EquipManagerMergeCellNode>(SkillTab, place: 1);
        Tap(row.SlotNode(0));
        var picker = Open<EquipMergeMaterialWindow>().viewNode;
        // Two pieces are one whole set for this recipe, so the row becomes ready.
        var free = Cells(picker).Where(static cell => !cell.instance!.equiped).Take(2).ToList();
        var piece = free[0].instance!;
        free.ForEach(Tap);
        Tap(picker.btn);
        Open<EquipMergeWindow>();
        Assert.False(row.btn.Greyed);

        Hub.setSuitSettingSlot(Hub.heroData, Hub.heroData.suitData!.suitSettingList[0], piece.config.type, piece);
        // The row notices the change to the preset only as time runs. The piece then drops out of
        // its slot, and one material is too few.
        Play(1);
        Assert.True(row.btn.Greyed);
        Tap(row.btn);
        // A greyed row must not even open the confirmation, so the merge window is still on top.
        Assert.IsType<EquipMergeWindow>(Top);
        Assert.False(piece.deleted);
    }

    [Fact]
    public void A_repeatable_recipe_takes_only_whole_sets()
    {
        var row = Row<EquipManagerMergeCellNode>(SkillTab, place: 1);
        var before = Owned(WeakMaterial);
        Tap(row.SlotNode(0));
        var picker = Open<EquipMergeMaterialWindow>().viewNode;
        var free = Cells(picker).Where(static cell => !cell.instance!.equiped).Take(6).ToList();
        var pieces = free.ConvertAll(static cell => cell.instance!);
        // Five pieces are two sets of two and one left over, hence the message to add one or take
        // one away.
        foreach (var cell in free.Take(5))
            Tap(cell);
        Tells("還需要再選擇[color=#fc4d3a]1[/color]件或者去掉[color=#fc4d3a]1[/color]件裝備，才可繼續進行合成", () => Tap(picker.btn));

        Press(Key.Escape); // he may leave all the same, and finds the whole sets when he comes back
        Open<EquipMergeWindow>();
        // Leaving keeps the two whole sets, 2 × 2 = 4 slots, and drops the fifth piece.
        Assert.Equal(4, Hub.equipmentDataRoot.mergeList.SelectMany(static recipe => recipe.AllSlots).Count(static slot => slot.IsFilled));

        Tap(row.SlotNode(0));
        picker = Open<EquipMergeMaterialWindow>().viewNode;
        // Taps the fifth and sixth piece only. Pieces outside the chosen six have index -1 and are
        // skipped, and tapping one of the first four again would alter the kept choice.
        foreach (var cell in Cells(picker).Where(cell => pieces.IndexOf(cell.instance!) >= 4))
            Tap(cell);
        Tap(picker.btn);
        Open<EquipMergeWindow>();
        Tap(row.btn);
        // Six pieces at two each make three merges in one go.
        Confirm("3次");
        PlayUntil(() => Owned(WeakMaterial) > before);

        Assert.Equal(before + 3, Owned(WeakMaterial));
        Assert.All(pieces, static piece => Assert.True(piece.deleted));
    }

    [Fact]
    public void Thirty_silver_keys_make_one_golden_key_once()
    {
        // Brings the count to 31 whatever the player had. One merge takes 30 and leaves 1, so the
        // direct second request is answered with the message about needing 30.
        Hub.addResource(Resource.Key1, 31 - Hub.resourceCount(Resource.Key1));
        var golden = Hub.resourceCount(Resource.Key3);
        Tap(Row<ResourceManagerMergeCellNode>(KeyTab, place: 0).btn);
        Confirm("永久消失");
        Tells("黃金裝備寶箱鑰匙需要30把白銀裝備寶箱鑰匙才能合成", () => Main.mergeResource(Hub.equipmentDataRoot.merges[501]));

        Assert.Equal((1, golden + 1), (Hub.resourceCount(Resource.Key1), Hub.resourceCount(Resource.Key3)));
    }

    /// <summary>
    /// Recipes lead only to more stars or to skill material, and skill material leads to no piece: so none forms a circle.
    /// </summary>
    [Fact]
    public void Every_great_weapon_has_a_recipe_and_no_recipe_leads_back()
    {
        var root = Hub.equipmentDataRoot;
        // Entries without materials cannot be made and would satisfy the checks below without
        // proving anything.
        var recipes = root.mergeList.Select(static recipe => recipe.config).Where(static recipe => recipe.material.Count > 0).ToList();
        Assert.All(
            root.dataList.Where(static kind => kind.config is { isWeapon: true, quality.id: >= EquipmentQuality.Q5 }),
            kind => Assert.Contains(recipes, recipe => recipe.resultId == kind.id));
        Assert.All(recipes, recipe =>
        {
            var made = root.getData(recipe.resultId)!.config;
            // A slot naming exactly one kind must lead to a material of higher quality than that
            // kind. Any other slot must lead to a material, or ask for a base quality one below
            // the product's: four stars for a five-star piece. Quality thus rises along a chain,
            // which rules out circles.
            Assert.All(recipe.material, slot => Assert.True(slot.equipId is [var material]
                ? made.isMaterial && root.getData(material)!.config.quality.id < made.quality.id
                : made.isMaterial || slot.baseQuality == made.quality.id - 1));
        });
    }

    private static IEnumerable<EquipmentMaterialCellNode> Cells(EquipMergeMaterialNode picker) =>
        picker.list.Children.OfType<EquipmentMaterialCellNode>();

    private int Owned(int id) => Hub.equipmentDataRoot.getData(id)!.instanceCount;

    /// <summary>
    /// Opens a new merge window at each call. The frames after the tab switch give the list time to
    /// fill with that tab's recipes before the row is fetched.
    /// </summary>
    private T Row<T>(int tab, int place) where T : UIObject
    {
        var page = Open(new EquipMergeWindow()).viewNode.node;
        page.tab.SelectedIndex = tab;
        Frames(2);
        return (T)page.list.GetItem(place)!;
    }
}
