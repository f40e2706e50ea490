namespace Game.Events;

/// <summary>Sample players have turned over some coins, and have a few points left.</summary>
public sealed class CircleHDSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        if (hub.circleHDData1 is not { } coins)
            return;

        hub.addCircleHDCount(coins, player.Between(mid: 6, late: 14));
        for (var left = player.Between(mid: 3, late: 10); left > 0; left--)
            hub.FlipCoin(coins, out _, out _);
    }
}
