namespace Game.Events;

/// <summary>Sample players have some coins of the weekly boss event, and have read its pass.</summary>
public sealed class WeekHDSample : SampleShare
{
    // After the events' times are set: a new run takes all coins away.
    protected override SampleTurn Turn => SampleTurn.Last;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        if (hub.weekHDData3 is { isOpen: true } data)
            hub.addWeekHDCount(player.Between(mid: 10, late: 35), data);
    }
}
