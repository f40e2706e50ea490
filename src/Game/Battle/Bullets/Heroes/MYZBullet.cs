namespace Game.Battle;

/// <summary>A great sword, blade or staff that comes down where it is created.</summary>
public class MYZBullet : StandingBullet
{
    public override string zLayer => SortingLayer.GroundEffect;

    protected override string Anime => bulletConfig.ani;
}
