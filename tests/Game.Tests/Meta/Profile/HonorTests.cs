/*
 * Checks on a loaded hub, without a screen, that honour from stages and from breakthroughs is
 * counted against separate daily caps.
 */
namespace Game.Tests.Meta;

public sealed class HonorTests : GameTest
{
    [Fact]
    public void Each_source_stops_at_its_cap_until_the_next_day()
    {
        var hub = SamplePlayer.Mid.LoadHub(); // the second level: 2 a stage, 100 a day
        var before = hub.totalHonor;
        // The second call has room for only 10 of its 30. Breakthroughs still start from zero: 30
        // stages at 2 each promise 60, and then the remaining 40.
        Assert.Equal((90.0, 10.0, 0.0), (hub.addStageHonor(90), hub.addStageHonor(30), hub.addStageHonor(1)));
        Assert.Equal(60, hub.getBreakthroughHonor(30));
        hub.addBreakthroughHonor(60);
        Assert.Equal(40, hub.getBreakthroughHonor(30));
        Assert.Equal(before + 100, hub.totalHonor);
        hub.honorDataRoot.updateByNtpTime(NTPManager.Instance.time + IC.OneDay + 5);
        Assert.Equal(30, hub.addStageHonor(30));
    }

    [Fact]
    public void A_bonus_raises_the_promised_cap_of_the_next_level_too()
    {
        var hub = SamplePlayer.Mid.LoadHub();
        hub.setPropertyValue(BattleProperty.StageHonorLimit, "bonus", 50);
        Assert.Equal((150, 250), (hub.getMaxStageHonor(), hub.getNextMaxHonorPerDay()));
    }
}
