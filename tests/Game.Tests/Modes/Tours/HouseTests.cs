/*
 * Builds houses through the window and checks chests, prices, the summary and ruins. Rows of the
 * window stand in the order of partList, so a place in one finds its partner in the other. Some
 * tests bring the house near completion through Hub and leave the decisive level to a tap, because
 * that is where windows open and players may interrupt.
 */
using TourUI;

namespace Game.Tests.Modes;

/// <summary>Building by taps.</summary>
public sealed class HouseTests : GameTest
{
    [Fact]
    public void The_first_house_pays_each_chest_once_opens_the_second_and_raises_the_cells()
    {
        EnterAs(SamplePlayer.New);
        Hub.tourUnlockSystemData.unlock();
        var window = Open(new HouseWindow());
        // No silver has been given yet, so the tap is answered with a message and builds nothing.
        Tells("銀幣不足", () => Tap(Row(window, 0).node.btn));
        Assert.Equal(100, Hub.finalBaseReward![0].count);

        // Keeps the house itself, as currentHouseData moves on to the next one when this is
        // finished.
        var (dice, first) = (Hub.totalEnergy(Energy.Tour), Hub.houseDataRoot.currentHouseData!);
        Give("lgpoint", 9600);
        Assert.True(Main.redPointManager.getRedPointObj(RedPointKey.House).isRedPoint);
        foreach (var (place, part) in first.partList.Index())
        {
            for (var level = 0; level < part.maxLevel; level++)
            {
                Tap(Row(window, place).node.btn);
                Play(1); // a chest lets the player see the new part first
                // Closes what a chest has opened until the house is on top again, since the next
                // tap needs its row. It stops once the house is passed, so the summary stays open.
                // The bound of 40 keeps a stuck window from looping for ever.
                for (var beat = 0; beat < 40 && Top != window && !first.passStatus; beat++)
                {
                    Play(1);
                    // A window may have closed by itself during the second just played, and Escape
                    // would then hit the house window.
                    if (Top != window)
                        Press(Key.Escape);
                }
            }
        }

        var summary = Open<HouseUpgradeWindow>().viewNode;
        Assert.Equal(("1.0倍", "32"), (summary.prevRateLabel.Text, summary.nextLevelLabel.Text));
        Tap("confirmBtn");
        Assert.Equal("聽風竹樓", window.viewNode.titleLabel.Text);
        // The house has already been passed, so passing it again pays nothing.
        Assert.Empty(Hub.passHouse(first));
        // The three chests give 6, 10 and 20 dice. Of 9600 silver 750 remain, so the whole house
        // cost 8850.
        Assert.Equal((dice + 6 + 10 + 20, 750), (Hub.totalEnergy(Energy.Tour), Hub.totalLGPoint));
        Assert.Equal(125, Hub.finalBaseReward![0].count);
        Assert.Equal(TourDiceAutoStatus.Unlock, Hub.tourDataRoot.diceAuto.status);
    }

    [Fact]
    public void The_letter_of_the_tenth_level_is_opened_at_once()
    {
        EnterAs(SamplePlayer.Mid);
        var house = Hub.houseDataRoot.currentHouseData!;
        Give("lgpoint", 1_000_000);
        // Stops at nine levels over all parts together, so the tap below builds the tenth.
        while (house.partList.Sum(static part => part.level) < 9)
            Hub.upgradeHousePart(house, house.partList.First(static part => part.level < part.maxLevel), 1);

        var stickers = Stickers();
        var place = house.partList.FindIndex(static part => part.level < part.maxLevel);
        Tap(Row(Open(new HouseWindow()), place).node.btn);
        // Checked directly after the tap, without playing on, so the stickers must be there at
        // once.
        Assert.True(Stickers() > stickers);

        static int Stickers() => Hub.stickerDataRoot!.dataList.Sum(static sticker => sticker.count);
    }

    [Fact]
    public void A_finished_house_is_summed_up_also_for_a_player_who_leaves_at_once()
    {
        EnterAs(SamplePlayer.Mid);
        var house = Hub.houseDataRoot.currentHouseData!;
        Give("lgpoint", 1_000_000);
        foreach (var part in house.partList)
        {
            // Finishes every part but leaves the first one level short; the tap below then
            // completes the house.
            while (part.level < part.maxLevel - (part == house.partList[0] ? 1 : 0))
                Hub.upgradeHousePart(house, part, 1);
        }

        Tap(Row(Open(new HouseWindow()), 0).node.btn);
        // Leaves without waiting, and the summary must open nevertheless.
        Press(Key.Escape);
        Open<HouseUpgradeWindow>();
    }

    [Fact]
    public void A_ruin_shows_who_did_it_also_while_the_house_is_open()
    {
        EnterAs(SamplePlayer.Mid);
        var house = Open(new HouseWindow()).viewNode;
        var ruin = new Messages.FriendMsgModel { MsgType = FriendMsg.Ruin, UserName = "阿九", MsgContent = "{\"partId\":1,\"level\":1}" };
        // Spends the shields, so the ruin meets none.
        Hub.costResource(Resource.Shield, Hub.totalShield);
        // The message arrives while the window is already open, which must show the avatar without
        // being reopened.
        Hub.updateFriendModel(new() { ReplyMsg = { ruin } });
        Assert.Equal("阿九", Assert.Single(house.Children.OfType<TourChestAvatarNode>(), static one => one.Visible).nameLabel.Text);
    }

    private static HousePartCellNode Row(HouseWindow window, int place) =>
        (HousePartCellNode)window.viewNode.list.GetItem(place)!;
}
