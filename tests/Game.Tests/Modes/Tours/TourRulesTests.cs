/*
 * Tests the tour's rules on a loaded hub without entering the game or opening a window. The
 * constructor loads a new one for each test, so changes to board, house and purse do not carry
 * over. Tests throw dice, land on chosen cells through LandOn or act on the house, then compare
 * the data and the rewards told.
 */
namespace Game.Tests.Modes;

/// <summary>
/// The rules of board and houses, on the real content. The mid player builds house 2, where the base reward is 125.
/// </summary>
public sealed class TourRulesTests : GameTest
{
    private readonly EducationData hub;

    public TourRulesTests() => hub = SamplePlayer.Mid.LoadHub();

    private TourDataRoot Board => hub.tourDataRoot;
    /// <summary>
    /// Read anew each time, so it follows the hub to the next house.
    /// </summary>
    private HouseData House => hub.houseDataRoot.currentHouseData!;

    /// <summary>
    /// The board has 40 cells: 38 + 2 comes round to 0 and 38 + 12 to 10. A step back from 1 stays
    /// at 1 and does not reach the start.
    /// </summary>
    [Theory]
    [InlineData(38, 2, 0)]
    [InlineData(38, 12, 10)]
    [InlineData(1, -1, 1)]
    public void The_start_is_reached_only_by_coming_round(int from, int step, int to)
    {
        Board.addStep(from);
        Board.addStep(step);
        Assert.Equal(to, Board.index);
    }

    [Fact]
    public void The_first_rolls_are_set_and_show_on_real_dice()
    {
        // The totals are fixed in this order, while the two faces may be any valid pair that adds
        // up to them.
        foreach (var total in new[] { 8, 7, 5, 7, 3, 10 })
        {
            hub.getDiceStep(out var first, out var second);
            Assert.Equal(total, first + second);
            Assert.All([first, second], face => Assert.InRange(face, 1, 6));
        }
    }

    [Fact]
    public void In_time_every_face_comes_with_every_other()
    {
        var throws = new HashSet<(int, int)>();
        // Pairs are ordered, so (1, 2) and (2, 1) both count among the 36. With fair dice, 600
        // throws miss one of them about twice in a million runs.
        for (var roll = 0; roll < 600; roll++)
        {
            hub.getDiceStep(out var first, out var second);
            throws.Add((first, second));
        }

        Assert.Equal(36, throws.Count);
    }

    /// <summary>
    /// Nine dice allow no more than 1, ten allow 2. From the highest allowed rate the cycle returns
    /// to 1, and so does 4, which is not a step, as 3 is followed by 5.
    /// </summary>
    [Theory]
    [InlineData(9, 1, 1)]
    [InlineData(10, 1, 2)]
    [InlineData(10, 2, 1)]
    [InlineData(25, 3, 5)]
    [InlineData(500, 10, 20)]
    [InlineData(500, 20, 1)]
    [InlineData(500, 4, 1)]
    public void The_multiplier_cycles_as_far_as_the_dice_allow(int dice, int rate, int next) =>
        Assert.Equal(next, hub.tourConfigRoot.getNextRate(rate, hub.tourConfigRoot.getDiceMaxRate(dice)));

    [Fact]
    public void Running_out_of_dice_lowers_the_multiplier_but_not_that_of_an_open_ruin()
    {
        hub.updateTourRate(5);
        hub.costEnergy(Energy.Tour, hub.totalEnergy(Energy.Tour));
        var cell = Board.dataList.Find(static one => one.type == TourRewardType.social)!;
        // What the cell brings is drawn on each entry, so it is entered until a ruin comes up.
        while (cell.diceRewardType != TourRewardType.ruin)
            hub.enterTour(cell);
        hub.autoChangeTourRate();
        // Without dice the rate would fall to 1, but the open ruin holds it at 5 until endRuin.
        Assert.Equal(5, Board.rate);

        hub.endRuin(cell, House.part[1], ruinSucc: true);
        hub.autoChangeTourRate();
        Assert.Equal(1, Board.rate);
    }

    [Fact]
    public void Shields_without_room_become_dice()
    {
        var dice = hub.totalEnergy(Energy.Tour);
        SimpleRewardListConfig told = [];
        hub.tourDiceRewardEvent += (_, reward) => told = reward;
        hub.updateTourRate(5);
        LandOn(TourRewardType.shield);
        // The multiplier makes five shields of one. Three find room and the other two turn into
        // dice.
        Assert.Equal((3, dice + 2), (hub.totalShield, hub.totalEnergy(Energy.Tour)));
        Assert.Equal([(Resource.Shield, 3), (Resource.Dice, 2)], told.Select(static one => (one.rewardId, one.count)));
        // The event and the open receipts must tell the same rewards in the same order.
        Assert.Equal(told, hub.OpenReceipts.Select(static one => one.Reward));
    }

    [Fact]
    public void A_penalty_ignores_the_multiplier_and_stops_at_an_empty_purse()
    {
        hub.updateTourRate(5);
        var before = hub.totalLGPoint;
        LandOn(TourRewardType.debuff);
        // At a multiplier of 5 the loss still lies between 120 and 250, in steps of 10.
        Assert.InRange(before - hub.totalLGPoint, 120, 250);
        Assert.Equal(0, (before - hub.totalLGPoint) % 10);

        hub.costResource(Resource.LGPoint, hub.totalLGPoint);
        LandOn(TourRewardType.debuff);
        Assert.Equal(0, hub.totalLGPoint);
    }

    [Fact]
    public void A_repair_costs_a_fifth_gives_one_level_back_and_pays_no_chest_twice()
    {
        var hall = House.part[1];
        Assert.NotNull(hub.upgradeHousePart(House, hall, 1)); // the tenth level
        hub.addHousePartRuinLevel(House, hall, 1);
        hall.ruinUserInfo["nm"] = "阿九";
        // A repair costs a fifth of the building price: 1400 * 1.875 = 2625, divided by 5 is 525.
        Assert.Equal(1400 * 1.875 / 5, House.PriceOf(hall), 3);
        // The ruin lowers the first count to 25, while the second still includes the ruined level.
        Assert.Equal((25, 26), (hub.houseDataRoot.currentPartLevel, hub.houseDataRoot.curPartLevel));

        // Null means no chest, although the repair reaches the tenth level again. It also clears
        // the ruin and the name of who did it.
        Assert.Null(hub.recoverHousePartRuinLevel(House, hall, 1));
        Assert.Equal((4, false, 0), (hall.level, hall.needRecover, hall.ruinUserInfo.Count));
        // A part of the finished previous house cannot be ruined.
        Assert.False(hub.addHousePartRuinLevel(House.prev!, House.prev!.part[1], 1));
    }

    [Fact]
    public void The_first_friend_opens_the_chest_and_it_opens_again_a_day_later()
    {
        var chest = Board.friendChest;
        hub.updateFriendModel(new());
        Assert.Equal(TourFriendChestStatus.Lock, chest.status);
        hub.updateFriendModel(new() { List = { new Messages.FriendModel { UserId = "b" } } });
        Assert.Equal(TourFriendChestStatus.Open, chest.status);

        hub.closeTourChest();
        // Five seconds short of a day the chest still waits. The margin also covers the moment
        // that passes between closing it and reading the clock.
        Board.updateByNtpTime(NTPManager.Instance.time + IC.OneDay - 5);
        Assert.Equal(TourFriendChestStatus.Unlock, chest.status);
        Board.updateByNtpTime(NTPManager.Instance.time + IC.OneDay);
        Assert.Equal(TourFriendChestStatus.Open, chest.status);
    }

    /// <summary>
    /// Walks the distance from the present cell to the first of the wanted kind, which is zero when
    /// already there and negative when it lies behind. The kind must exist on the board, as
    /// FindIndex otherwise gives -1.
    /// </summary>
    private void LandOn(TourRewardType kind) =>
        hub.addTourDiceStep(Board.dataList.FindIndex(cell => cell.type == kind) - Board.index);
}
