namespace Game.Battle;

/// <summary>A figure beside a zone that plays one animation and fires the `dropout` of the zone's row.</summary>
public abstract class ZoneSpawner
{
    private float left;

    public Hero hero { get; private set; } = null!;

    /// <summary>The zone to which the spawner belongs.</summary>
    public Bullet bullet { get; private set; } = null!;

    public SkeletonAnimation? sa { get; private set; }

    public bool deleteLater { get; private set; }

    /// <summary>The side that the figure faces: 1 for right, -1 for left.</summary>
    protected float Facing { get; private set; }

    protected abstract string Figure { get; }

    protected abstract string Anime { get; }

    protected abstract Vector2 Place { get; }

    public void startWithUnit(Hero hero, Bullet bullet, float scale)
    {
        (this.hero, this.bullet) = (hero, bullet);
        Facing = FindTarget() is not { } foe ? hero.scaleX : Mirrors(foe.footCenter.X - hero.footCenter.X) ? -1 : 1;
        sa = hero.parentNode.PutFigure(Figure, Place, SortingLayer.UnitEffect);
        sa?.scale = scale;
        sa?.state.EventReached += AnimationStateEvent;
        left = SkeletonAnimation.SetAnimation(sa, Anime);
    }

    public void update(float dt)
    {
        if (!hero.nodeExist)
        {
            stop(); // its places are measured on the hero's field
            return;
        }

        sa?.xy = Place;
        if ((left -= dt) > 0)
            return;

        OnPlayed();
        stop();
    }

    public void stop()
    {
        sa?.state.EventReached -= AnimationStateEvent;
        sa?.removeFromParent();
        sa = null;
        deleteLater = true;
    }

    public abstract void createBullet();

    protected abstract Foe? FindTarget();

    /// <param name="toFoe">The foe's distance to the right of the hero; negative to the left.</param>
    protected abstract bool Mirrors(float toFoe);

    protected virtual void OnStrike() { }

    protected virtual void OnPlayed() { }

    /// <summary>A point at a distance from the zone's edge, on the side that the figure faces.</summary>
    protected Vector2 Beyond(float distance) => bullet.xy + new Vector2(Facing * (bullet.size.X / 2 + distance), 0);

    protected void Fire(Vector2 from, LocusData? path = null)
    {
        if (bullet.bulletConfig.dropout is not { } dropout)
            return;

        path?.speed = dropout.speed;
        bullet.unitMgr.createHeroBullet(new BulletInstanceData(dropout, hero, from)
        {
            locus = path,
            attackRate = bullet.instanceData.dropoutRate,
            signCount = dropout.signCount,
            signRate = dropout.signRate,
        });
    }

    private void AnimationStateEvent(Skeleton figure, AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name == "event.atk.trigger")
            OnStrike();
    }
}

/// <summary>A spawner that fires its bullet straight at the nearest foe.</summary>
public sealed class JZBullet4CreateObject : ZoneSpawner
{
    protected override string Figure => "eft_skill_55";
    protected override string Anime => Facing > 0 ? "skill5" : "skill4";
    protected override Vector2 Place => bullet.xy;

    public override void createBullet()
    {
        var from = sa?.getBonePosition(bullet.parentNode, "shoot") ?? Place;
        var way = (FindTarget()?.bodyCenter ?? Beyond(3)) - from;
        Fire(from, new LocusData
        {
            radian = MathF.Atan2(way.Y, way.X),
            deleteType = BulletDeleteType.moveRange,
            needRotateByUpdate = true,
            startRadianRotateByUpdate = Facing > 0 ? 0 : MathF.PI,
        });
    }

    protected override Foe? FindTarget() => hero.findNearestTarget();

    protected override bool Mirrors(float toFoe) => toFoe < 0;

    protected override void OnStrike() => createBullet();
}

/// <summary>A spawner that rises from the zone; its bullet then falls on the nearest foe.</summary>
public sealed class JZBullet7CreateObject : ZoneSpawner
{
    protected override string Figure => "eft_skill_59";
    protected override string Anime => "skill2";
    protected override Vector2 Place => bullet.sa?.getBonePosition(hero.parentNode, Facing > 0 ? "shoot2" : "shoot1") ?? bullet.xy;

    public override void createBullet() => Fire(FindTarget()?.groundCenter ?? Beyond(1));

    protected override Foe? FindTarget() => hero.findNearestTarget(HeroSkillBullet.AnyFoe);

    protected override bool Mirrors(float toFoe) => toFoe > 0;

    protected override void OnPlayed() => createBullet();
}
