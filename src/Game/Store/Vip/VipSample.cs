namespace Game.Store;

/// <summary>Sample players have a few points, too few for a level: growth is balanced for a player who takes nothing at the till.</summary>
public sealed class VipSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub) => hub.addVipPoint(player.IsLate ? 40 : 10);
}
