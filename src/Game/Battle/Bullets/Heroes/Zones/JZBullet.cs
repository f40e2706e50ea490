/*
 * Runs a circular zone through the phases of JZBulletStatus, one after another. EnterPhase sets
 * the clock for each phase, and enableUpdate draws the circle from the clock's progress, drops
 * bullets during Stay and steps to the next phase when the time is up. The drop itself is static,
 * so that JZBullet5 can use it for its own zone.
 */
namespace Game.Battle;

/// <summary>A circle that grows, drops bullets at random points inside it for its row's duration, and fades.</summary>
public sealed class JZBullet : HeroSkillBullet
{
    private const float DrawnWidth = 8;
    private const float GrowTime = 0.5f;
    private const float RestTime = 1 / 6f;
    private const float Spread = 0.2f;

    private CCSprite _rangeSprite = null!;
    private float _rangeScale;
    private float untilDrop;

    public override string zLayer => SortingLayer.GroundEffect;

    protected override DamageType DamageType => DamageType.None;

    public JZBulletStatus status => Phase.Current;

    private Phases<JZBulletStatus> Phase => field ??= new(EnterPhase, Clock);

    public void createBullet() => DropInto(this);

    internal static void DropInto(Bullet zone)
    {
        if (zone.bulletConfig.dropout is not { } dropout)
            return;

        var offset = new Vector2(FloatConvert.toCCRandomMINUS11(Spread), FloatConvert.toCCRandomMINUS11(Spread)) * zone.size;
        zone.unitMgr.createHeroBullet(new BulletInstanceData(dropout, zone.sourceUnit, zone.xy + offset)
        {
            attackRate = zone.instanceData.dropoutRate,
            signCount = dropout.signCount,
        });
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        _rangeSprite = AddRangeCircle();
        // The full scale must be read before the next line sets it to 0, since the growth is a
        // share of it.
        _rangeScale = _rangeSprite.scale;
        _rangeSprite.scale = _rangeSprite.alpha = 0;
        sa?.scale = size.X / DrawnWidth;
        ShowFigure(false);
        HideWithHero(sa, _rangeSprite);
        Phase.Current = JZBulletStatus.Appear;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        var progress = Clock.Progress;
        // Halfway through Appear the circle has half its scale and half its alpha. Later phases
        // keep the full scale, and in Disappear only the alpha falls, from 1 to 0.
        var grown = status == JZBulletStatus.Appear ? progress : 1;
        _rangeSprite.scale = grown * _rangeScale;
        _rangeSprite.alpha = status == JZBulletStatus.Disappear ? 1 - progress : grown;
        // At most one bullet drops per update, even when the interval is shorter than dt.
        if (status == JZBulletStatus.Stay && (untilDrop -= dt) <= 0)
        {
            untilDrop = bulletConfig.interval;
            createBullet();
        }

        if (Clock.Passed(dt))
            Phase.Current++;
    }

    private void EnterPhase(JZBulletStatus phase)
    {
        Clock.Start(phase switch
        {
            JZBulletStatus.AppearOver => RestTime,
            JZBulletStatus.Stay => bulletConfig.time,
            _ => GrowTime,
        });
        if (phase > JZBulletStatus.Disappear)
            deleteDirty();
    }
}

/// <summary>
/// The values must stay consecutive and in playing order: the phase advances by ++, and the step
/// past Disappear deletes the zone.
/// </summary>
public enum JZBulletStatus
{
    None = 0,
    Appear = 1,
    AppearOver = 2,
    Stay = 3,
    Disappear = 4,
}
