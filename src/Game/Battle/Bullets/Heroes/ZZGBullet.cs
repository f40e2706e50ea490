namespace Game.Battle;

/// <summary>A wave that takes the path which its shot names: it turns towards foes.</summary>
public class ZZGBullet : FGBullet
{
    protected override string LocusClass => instanceData.locus?.config?.Class ?? base.LocusClass;
}
