namespace Game.Battle;

/// <summary>A cut that is turned with the direction of its path.</summary>
public class LYBullet1 : JQBullet
{
    protected override void popPrepare()
    {
        base.popPrepare();
        fixAngleType = FixAngleType.Skeleton;
    }
}
