namespace Game.Battle;

/// <summary>Comes down where it is made: a great sword, blade or staff.</summary>
public class MYZBullet : StandingBullet
{
    protected override string Anime => bulletConfig.ani;
}
