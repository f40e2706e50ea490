namespace Game.Battle.Bullets;

// TODO: bullets
public partial class Bullet : Unit
{
    /// <summary>Whether bullets of foes are used again.</summary>
    public static bool FoeSupportStack => false;

    public BulletInstanceData? instanceData => config?.GetValueOrDefault("instanceData") as BulletInstanceData;
}
