namespace Game.Battle;

/// <summary>A wave that takes the path named in its shot, which turns towards foes.</summary>
public class ZZGBullet : FGBullet
{
    protected override string LocusClass => instanceData.locus?.config?.Class ?? base.LocusClass;
}
