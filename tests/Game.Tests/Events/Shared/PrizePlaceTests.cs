/*
 * Opens places in three events until one gives gold, moves the player to a much later stage and
 * checks that the place still shows the amount that was given. Each test prepares its event and
 * hands AssertKeeps a way to open one place together with the list of places.
 */
namespace Game.Tests.Events;

/// <summary>Envelopes, coins and dumplings go on showing what they gave, though the same prize is worth more at a later stage.</summary>
public sealed class PrizePlaceTests : GameTest
{
    private readonly EducationData hub;

    public PrizePlaceTests()
    {
        // The week is set before the hub is loaded. xUnit builds a new instance for each test, so
        // no test sees places opened by another.
        SetWeek(6);
        hub = SamplePlayer.Late.LoadHub();
    }

    [Fact]
    public void A_coin_that_was_turned_over()
    {
        var data = hub.circleHDData1!;
        data.StartFresh();
        // The count pays for the flips, of which several may be needed before gold turns up.
        hub.addCircleHDCount(data, 60);
        AssertKeeps(() => hub.FlipCoin(data, out _, out _), data.templates[0].rewardList);
    }

    [Fact]
    public void A_dumpling_that_was_opened()
    {
        var data = hub.hdData16!;
        data.currData!.resetBingo();
        AssertKeeps(() => hub.claimBingoCommonReward(data), data.currData.bingoCommonSlotList);
    }

    [Fact]
    public void An_envelope_that_was_opened()
    {
        var data = hub.hdDataRoot!.getData(6)!;
        var slots = data.currData!.rouletteSlotList;
        // Searched again at each opening, since a slot without an item is one not yet opened.
        AssertKeeps(() => hub.drawHDRoulette(data, slots.Find(static slot => slot.item == null)!)!, slots);
    }

    /// <param name="open">Opens one of the places.</param>
    private void AssertKeeps<C>(Func<SimpleRewardListConfig> open, IEnumerable<PrizePlace<C>> places)
    {
        // Only a prize of gold and nothing else will do, as its worth changes with the stage.
        // Others are opened and passed over.
        SimpleRewardListConfig given;
        do
            given = open();
        while (given is not { rewardList: [{ rewardType: SimpleRewardType.Resource, rewardId: Resource.Gold }] });

        hub.chapterData!.updateParams(hub.chapterData.maxStage * 3);
        Assert.Contains(places, place => place.Given[0] is { rewardType: SimpleRewardType.Resource, rewardId: Resource.Gold } shown && shown.count == given[0].count);
    }
}
