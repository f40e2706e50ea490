namespace Game.Battle;

/// <summary>A cut that is turned with the direction of its path.</summary>
public class LYBullet1 : JQBullet
{
    protected override FixAngleType Turning => FixAngleType.Skeleton;
}
