namespace Game.Battle;

/// <summary>Flies straight on if its shot has a path.</summary>
public abstract class PlainHeroBullet : Bullet
{
    /// <summary>What is as wide as a chief passes behind the fighters.</summary>
    private const float ChiefWidth = 4;

    public override string zLayer => bulletConfig.size.X < ChiefWidth ? base.zLayer : SortingLayer.GroundEffect;

    protected override void popExtraParts()
    {
        base.popExtraParts();
        if (instanceData.locus == null)
            return;

        startLocus(nameof(LineLocus));
        moveType = UnitMoveType.Position;
    }
}

/// <summary>Passes through units until it has hit as many as the shot's count.</summary>
public class HeroSingleBullet : PlainHeroBullet
{
    public int count { get; private set; }

    public int currentCount { get; private set; }

    public override void beginContactByOnce(Contact2D contact)
    {
        if (++currentCount >= count)
            deleteDirty();
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        (count, currentCount) = (instanceData.count, 0);
    }
}

/// <summary>Crosses the field. It may start outside, and ends only at the side towards which it flies.</summary>
public sealed partial class HeroCrossBullet : HeroSingleBullet
{
}

/// <summary>A round bullet whose radius is its row's width.</summary>
public sealed class HeroCircleBullet : PlainHeroBullet
{
    protected override void popNode()
    {
        base.popNode();
        bulletType = BulletType.Circle;
    }

    protected override void createCircleFixture() => createFixture(new CircleCollider2DShape(size.X, fixtureOffset), Lowercase.Body);
}

/// <summary>An invisible area that hurts nobody itself. At an interval, it tells the skill that fired it who is inside.</summary>
public sealed partial class HeroCircleSwordBullet : Bullet
{
    protected override DamageType DamageType => DamageType.MultipleTimes;

    public override void triggerTargetDamage(Unit unit) { }

    protected override void popNode()
    {
        base.popNode();
        var area = instanceData.bookIns?.config.bullet ?? bulletConfig;
        (node.alpha, node.size) = (0, area.size);
        _damageObject.damageFrequency = area.interval;
    }
}

/// <summary>A bullet that knows the skin of the hero who fired it.</summary>
public sealed class HeroWeaponBullet : PlainHeroBullet
{
    public SkinIns? skinIns { get; private set; }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        skinIns = (sourceUnit as Hero)?.skinIns;
    }
}
