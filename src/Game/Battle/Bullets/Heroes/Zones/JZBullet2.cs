namespace Game.Battle;

/// <summary>A zone that moves with the hero.</summary>
public class JZBullet2 : ZoneBullet
{
    public override string? appearAnime => "skill1";
    public override string stayAnime => "skill2";
    public override bool needUpSa => false;

    protected override float _baseWidth => 4.4f;

    protected override void popExtraParts()
    {
        base.popExtraParts();
        HideWithHero(sa, upSa);
        xy = UnderSource;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        xy = UnderSource;
    }
}

public sealed class JZBullet3 : JZBullet2
{
    protected override float _baseWidth => 9.2f;
}

/// <summary>Opens with a flash at the hero's feet. Each of its hits drops a bullet at a point inside it.</summary>
public sealed class JZBullet5 : JZBullet2
{
    private SkeletonAnimation? effectSa;

    public void createBullet() => JZBullet.DropInto(this);

    public override void triggerTargetDamageSucc(Unit unit) => createBullet();

    protected override void popExtraParts()
    {
        base.popExtraParts();
        effectSa = AddFigure("eft_skill4", SortingLayer.UnitEffect, parent: parentNode);
        effectSa?.xy = sourceUnit.footCenter;
        effectSa?.setAnimation("skill1", false);
        HideWithHero(effectSa);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        effectSa?.xy = sourceUnit.footCenter;
    }
}
