/*
 * Checks how props are used up, timed, saved and taken back, mostly on the hub's data. Timed props
 * need the clock moved and then a moment of play, because their end is noticed while the game
 * runs. Piece supplies the equipment for the half-price test.
 */
namespace Game.Tests.Meta;

public sealed class PropTests : GameTest
{
    private const int HalfCost = 111, SpeedUp = 171, ChipCharm = 211, NoAdsTicket = 251;

    /// <summary>
    /// The test framework builds a new instance for each test, so each one starts as a new player.
    /// </summary>
    public PropTests() => EnterAs(SamplePlayer.New);

    [Fact]
    public void Timed_props_add_up_and_end_once()
    {
        var switches = 0;
        Hub.propDataRoot.doubleChipTrialRewardStatusChangeEvent += () => switches++;
        // Each charm lasts 15 minutes, so two make 30. They are used on arrival, which leaves a
        // prop count of 0 and raises one change.
        Give($"prop{ChipCharm}", 2);
        Skip(TimeSpan.FromMinutes(29));
        Play(1.5);
        Assert.Equal((true, 1, 0), (Hub.propDataRoot.doubleChipTrialReward, switches, Hub.getPropCount(PropType.DoubleChipTrialReward)));

        Skip(TimeSpan.FromMinutes(1));
        // Longer than the end needs to be noticed, so a second report of it would show in the
        // count.
        Play(3);
        Assert.Equal((false, 2), (Hub.propDataRoot.doubleChipTrialReward, switches));
    }

    [Fact]
    public void A_ticket_frees_from_advertisements_for_its_day()
    {
        Hub.addProp(NoAdsTicket, 1);
        Assert.True(AdsManager.Instance.adsFree);

        Skip(TimeSpan.FromDays(1));
        Play(1.5);
        Assert.False(AdsManager.Instance.adsFree);
    }

    [Fact]
    public void Units_switch_and_end_of_a_boost_are_saved()
    {
        Hub.addProp(SpeedUp, 1);
        Hub.activeOutProp(Hub.getPropData(PropType.ForeverSpeedUp)!);
        Hub.addProp(ChipCharm, 1);
        // The save goes through JSON text and back, so values arrive in the types the parser
        // produces, as they would from a stored save.
        var loaded = new PropDataRoot();
        loaded.reloadByData(
            JsonParse.DeserializeObject(JsonParse.SerializeObject(Hub.propDataRoot.toCacheData())), Hub.propDataRoot.config);

        Assert.Equal(
            (1, false, true), (loaded.getData(SpeedUp)!.useCount, loaded.getData(SpeedUp)!.active, loaded.getData(HalfCost)!.active));
        Assert.Equal(900, loaded.Boosts[PropType.DoubleChipTrialReward].RemainTime);
        Assert.False(loaded.noAdsByTime);
    }

    [Fact]
    public void Pieces_of_few_stars_cost_half_until_the_last_ticket_is_used()
    {
        var (old, rare) = (Piece(2100), Piece(2300));
        old.upgradeLevel(5);
        // Noted before there are tickets, to show that they do not shrink the refund for levels
        // already paid.
        var refund = old.getUpgradeCostToCurrentQualityAndLevel(1);
        Hub.addProp(HalfCost, 2);
        Assert.Equal(refund, old.getUpgradeCostToCurrentQualityAndLevel(1)); // he has paid the full price
        var fresh = Piece(2200);
        // One of two tickets is used and the discount still holds. It ends with the last one, and
        // a third use returns false.
        Hub.useProp(PropType.X2SJ);
        Assert.Equal((true, true, false), (old.isHalfCost, fresh.isHalfCost, rare.isHalfCost));

        Hub.useProp(PropType.X2SJ);
        Assert.Equal((false, false, false), (old.isHalfCost, fresh.isHalfCost, Hub.useProp(PropType.X2SJ)));
    }

    [Theory]
    [InlineData(SpeedUp, 0)]
    [InlineData(HalfCost, 1)]
    public void Only_a_permanent_perk_can_be_taken_back(int id, int left)
    {
        Hub.addProp(id, 1);
        Assert.Equal(1, Hub.propDataRoot.getData(id)!.useCount);

        // The speed-up is withdrawn and its count falls to 0, while the ticket, which can be
        // spent, stays at 1.
        Hub.reverseRewardWithOutIAP(new SimpleRewardConfig(SimpleRewardType.Prop, id, 1));
        Assert.Equal(left, Hub.propDataRoot.getData(id)!.useCount);
    }

    private EquipmentInstance Piece(int id)
    {
        var reward = new SimpleRewardConfig(SimpleRewardType.Equipment, id, 1);
        Hub.claimReward([reward], RewardChannel.Task);
        // Claiming fills in the instance on the reward object, so it can only be read afterwards.
        return reward.equipmentInstance!;
    }
}
