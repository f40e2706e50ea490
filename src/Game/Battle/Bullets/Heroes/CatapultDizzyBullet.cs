namespace Game.Battle;

/// <summary>A small object that spins as it leaps from foe to foe.</summary>
public class CatapultDizzyBullet : LineBullet
{
    protected override bool playsAtOnce => false;

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    protected override void popExtraParts()
    {
        base.popExtraParts();
        Resize(0.6f);
        playAnime("skill1", true);
    }
}
