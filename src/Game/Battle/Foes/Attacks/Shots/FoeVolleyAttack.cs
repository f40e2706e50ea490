using System.Globalization;

namespace Game.Battle;

/// <summary>
/// Shots that fall on marked ground around the target, in groups. Each strike is wound up anew. The shots are made while the foe winds up,
/// and mark the ground until they fall; those that haven't fallen when the foe is interrupted never do.
/// </summary>
public abstract class FoeVolleyAttack : FoeAttack
{
    private const int AnimeVariants = 3;
    private const float AimRate = 0.3f;

    private List<FoeFallBullet> _foeBullets = null!;

    /// <summary>The variant of the shots' animation, from 0.</summary>
    public int currentBulletIndex { get; set; }

    public virtual float bulletStartY => battleScene.bulletNode.height - 3;

    /// <summary>The shots come with an animation event, not as soon as the foe winds up.</summary>
    protected virtual bool CreatesByEvent => false;

    protected override bool WindsUpAgain => true;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        _foeBullets = [];
    }

    public override void WillExit(State? next, bool disposed)
    {
        foreach (var bullet in _foeBullets)
        {
            if (bullet.active && bullet.status is FoeFallBulletStatus.Prepare or FoeFallBulletStatus.PrepareOver)
                bullet.deleteDirty();
        }

        _foeBullets.Clear();
        base.WillExit(next, disposed);
    }

    public override void prepare()
    {
        _foeBullets.Clear();
        currentBulletIndex = 0;
        base.prepare();
    }

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        createBulletPrepare();
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (CreatesByEvent && happened.Name == "event.warning.trigger")
            CreateVolley();
    }

    /// <summary>The shots hurt, not the strike.</summary>
    public override void eventAtkTrigger() => enemyData.addCooldownIndex();

    public virtual void createBulletPrepare()
    {
        if (!CreatesByEvent)
            CreateVolley();
    }

    /// <summary>Creates one volley around the target.</summary>
    public virtual void createBullet(BulletConfig bulletConfig)
    {
        if (attackTarget is { } target)
            Lay(bulletConfig, target.footCenter, AnimeOf(bulletConfig));
    }

    /// <summary>Creates one shot.</summary>
    public virtual void createBullet(BulletConfig bulletConfig, Vector2 startPos, Vector2 targetPos, string ani, float warningTime = 0)
    {
        var data = createBulletInstance(bulletConfig, targetPos, config.attackRate);
        data.ani = ani;
        data.angle = startPos == targetPos ? 0 : Vector2Convert.angle(startPos, targetPos);
        data.warningTime = warningTime;
        if (bulletConfig.speed > 0)
        {
            data.impactSa = "eft_impact_4";
            data.locus = FoeShots.Line(bulletConfig, startPos, targetPos);
        }

        if (enemy.createBullet(data) is FoeFallBullet falling)
            _foeBullets.Add(falling);
    }

    /// <summary>Creates all shots of one strike.</summary>
    protected abstract void CreateVolley();

    /// <summary>The animation of the next shots. Its variants have a number at the end.</summary>
    protected virtual string AnimeOf(BulletConfig bulletConfig)
    {
        if (currentBulletIndex >= AnimeVariants)
            currentBulletIndex = 0;
        return bulletConfig.ani + (currentBulletIndex + 1).ToString(CultureInfo.InvariantCulture);
    }

    /// <param name="ground">The shots land at its y. They aim ahead of the target, in the direction in which this place lies from
    /// the foe.</param>
    protected void Lay(BulletConfig con, Vector2 ground, string ani)
    {
        var field = battleObject.edge.moveRect;
        var foot = enemy.footCenter;
        var targetX = attackTarget!.center.X;
        var middle = con.isEdge ? targetX + FoeShots.SpanOf(con) / 2 * (enemy.xy.X > targetX ? 1 : -1) : targetX;
        var lead = canAtkNow ? 0 : con.aimTime * con.followSpeed * AimRate * (foot.X > ground.X ? -1 : 1);
        var warningTime = canAtkNow ? hitflyWarningTime : 0;
        foreach (var x in FoeShots.Spread(con, middle))
        {
            var place = new Vector2(x + lead >= field.X && x + lead <= field.Right ? x + lead : x - lead, ground.Y);
            createBullet(con, place, place, ani, warningTime);
        }
    }
}
