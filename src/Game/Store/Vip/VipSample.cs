namespace Game.Store;

/// <summary>Gives sample players some points, but no level: the game is balanced for players who buy nothing at the till.</summary>
public sealed class VipSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub) => hub.addVipPoint(player.IsLate ? 40 : 10);
}
