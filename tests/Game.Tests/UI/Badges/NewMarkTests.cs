/*
 * Gives the player one new thing of each of five kinds and checks which visit puts out each "new"
 * mark. Marked asks the manager afresh whenever it is compared, and lists the lit tabs in a fixed
 * order that the expected lists must share. The visits build on each other, so the steps cannot be
 * reordered without changing what remains.
 */
using EquipmentUI;

namespace Game.Tests.UI;

/// <summary>The "new" marks in the real game.</summary>
public sealed class NewMarkTests : GameTest
{
    private const string Merchant = RedPointKey.StoreTab + "4", Books = RedPointKey.TrainingEduTabBookTab;
    private const string Weapons = RedPointKey.EquipmentEduTabEquipTab, Costumes = RedPointKey.EquipmentEduTabVanityTab;
    private const string Stickers = RedPointKey.EquipmentEduTabStickerTab;

    private static IEnumerable<string> Marked =>
        from tab in (string[])[Merchant, Books, Weapons, Costumes, Stickers]
        where Main.redPointManager.getRedPointObj(tab).isNew
        select tab;

    [Fact]
    public void Each_goes_out_only_when_the_player_has_been_where_the_new_thing_is()
    {
        EnterAs(SamplePlayer.Mid);
        var (sword, crane) = (Hub.weaponDataRoot!.getData(WeaponCategory.Sword)!, Hub.vanityDataRoot!.getData(20003)!);
        var sticker = Hub.stickerDataRoot!.curStickerSetList[0].stickerDataList.Find(static one => !one.hasOwned)!;
        // The sword category is put back to Locked so that the weapon given next can make it new
        // again.
        sword.newStatus = WeaponDataStatus.Locked;
        Give("equipment2200", 1);
        Hub.gainVanity(crane);
        Hub.addSticker(sticker.id, 1);
        Assert.Equal([Merchant, Books, Weapons, Costumes, Stickers], Marked);

        GoTo(EduTab.Store);
        Assert.Equal([Books, Weapons, Costumes, Stickers], Marked);

        GoTo(EduTab.Equipment);
        var page = Main.uiNode.equipNode;
        Tap(page.tabBtn2);
        Play(0.5);
        Tap(page.vanityNode.tabList2.GetItem(0)!);
        Play(0.5);
        var cards = page.vanityNode.list;
        var card = cards.Children.OfType<VanityCellNode>().Single(card => card.vanityData == crane);
        cards.ScrollToItem(cards.IndexOf(card));
        Frames(1);
        // Opening the costume page and scrolling the card into view is not enough; the tap on the
        // card itself clears the mark.
        Assert.Contains(Costumes, Marked);
        Tap(card.node.titleLabel);
        Assert.Equal([Books, Weapons, Stickers], Marked);
        Tap(page.tabBtn3);
        Play(0.5);
        Tap(page.stickerList.GetItem(0)!);
        Open<StickerSetWindow>().CloseBtnEvent();
        Assert.Equal([Books, Weapons], Marked);

        GoTo(EduTab.Training);
        Tap(Main.uiNode.trainingNode.bookTabBtn);
        Play(3);
        // The weapon mark outlasted the pages inside the equipment tab and is gone after leaving
        // it. The book mark survives its own page being open and goes out when the player switches
        // away.
        Assert.Equal([Books], Marked);
        Tap(Main.uiNode.trainingNode.trainingTabBtn);
        Assert.Empty(Marked);
    }

    private static void GoTo(EduTab tab)
    {
        Main.uiNode.eduTab = tab;
        Play(1);
    }
}
