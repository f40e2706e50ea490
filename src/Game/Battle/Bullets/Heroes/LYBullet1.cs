namespace Game.Battle;

/// <summary>A cut that leans with its way.</summary>
public class LYBullet1 : JQBullet
{
    protected override void popPrepare()
    {
        base.popPrepare();
        fixAngleType = FixAngleType.Skeleton;
    }
}
