/*
 * Plays the equipment manager window as a user would, on sample players at different stages. The
 * tests change chips through the hub, tap buttons in the window, then compare the hub's counts
 * with what the page and the red point show. IsMarked and Pieces are computed at each read, so
 * they can be compared before and after a tap.
 */
namespace Game.Tests.Meta;

/// <summary>The armoury's page of chips, its badge, and the way to it.</summary>
public sealed class ChipScreenTests : GameTest
{
    private bool IsMarked => Main.redPointManager.getRedPointObj(RedPointKey.EquipManager).isRedPoint;

    private int Pieces => Hub.equipmentDataRoot.dataList.Sum(static kind => kind.instanceCount);

    [Fact]
    public void Merging_all_spends_every_whole_set_and_a_second_click_nothing()
    {
        EnterAs(SamplePlayer.Mid); // 92 of 40 weapon chips or more, by what the fight drops, and 44 of 40 for one sword
        Assert.True(Main.doTaskGuideActionByTaskType(TaskType.SPHCZB));
        var page = Open<EquipmentManagerWindow>().viewNode.chipNode;
        var (before, chips) = (Pieces, Hub.resourceCount(Resource.Q2WChip));
        // The first tap makes three pieces: 80 weapon chips give two, and 40 of the 44 chips of
        // sword 2301 give the third, leaving 4. The second tap must change none of these counts.
        Tap(page.mergeBtn);
        Tap(page.mergeBtn);
        Open<RewardWindow>();

        Assert.Equal(before + 3, Pieces);
        Assert.Equal((chips - 80, 4), (Hub.resourceCount(Resource.Q2WChip), Hub.equipmentDataRoot.getData(2301)!.chipCnt));
        Assert.Equal(0, page.canMergePage.SelectedIndex);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_full_set_is_marked_until_the_player_leaves_the_page_of_chips(bool bySwitch)
    {
        EnterAs(SamplePlayer.Mid);
        PlayUntil(() => Main.hadStartBattleOver);
        // One chip is short of a set and lights nothing; 60 more complete it.
        Hub.addResource(Resource.Q3EChip, 1);
        Assert.False(IsMarked);
        Hub.addResource(Resource.Q3EChip, 60);
        Assert.True(IsMarked);

        var view = Open(new EquipmentManagerWindow()).viewNode;
        Tap(view.equipChipBtn);
        Assert.True(IsMarked);
        Hub.addEquipmentChip(4404, 100); // in plain sight, so it lights nothing anew
        if (bySwitch)
            Tap(view.pokedexBtn);
        else
            Popups.HideAllWindow(); // as a way to somewhere else does
        Assert.False(IsMarked);
    }

    [Fact]
    public void The_recipes_stay_shut_while_merging_is_locked()
    {
        EnterAs(SamplePlayer.New);
        var view = Open(new EquipmentManagerWindow(EquipmentManagerWindow.HandbookPage)).viewNode;
        // The refused tap must also leave the buttons as they were, with the handbook still
        // selected, and not just keep the page.
        Tells(Hub.unlockSystemDataRoot.mergeUnlockData.getLockDesc(Hub), () => Tap(view.mergeBtn));

        Assert.Equal("handbook", view.tab.SelectedPage);
        Assert.Equal((true, false), (view.pokedexBtn.Selected, view.mergeBtn.Selected));
    }
}
