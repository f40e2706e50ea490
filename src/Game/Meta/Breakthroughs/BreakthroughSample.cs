namespace Game.Meta;

/// <summary>The late sample player has upgraded his breakthrough. All have the pills for the next level.</summary>
public sealed class BreakthroughSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        hub.upgradeBreakthrough(player.Between(mid: 1, late: 5), replace: true);
        hub.addResource(Resource.Sutongwan, hub.breakthroughData.upgradeCost, Channel);
    }
}
