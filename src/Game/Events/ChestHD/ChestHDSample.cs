namespace Game.Events;

/// <summary>Sample players have thawed some of the first chest, and have hot water left.</summary>
public sealed class ChestHDSample : SampleShare
{
    private const int Left = 2;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        if (hub.chestHDData1 is not { } data)
            return;

        var thawed = player.Between(mid: 2, late: 4);
        hub.addChestHDCount(data, thawed + Left);
        for (var i = 0; i < thawed; i++)
            hub.ThawChestHDReward(data);
    }
}
