namespace Game.Battle;

/// <summary>A skill of the hero, which can hit foes and fire shots for him.</summary>
public abstract partial class HeroBaseSkill : HealthUnitBaseSkill
{
    private const float AheadOfHim = 2;

    public Hero hero { get; private set; } = null!;

    public HeroNode heroNode { get; private set; } = null!;

    public HeroIns heroData { get; private set; } = null!;

    public UnitTextObject textObject => hero.textObject;

    public UnitDamageTextObject damageTextObject => hero.damageTextObject;

    /// <summary>Whether the skill's hits use the critical chance of weapon skills.</summary>
    public virtual bool needSkillCritByHurtParameters => false;

    /// <summary>The damage over time that the hero's weapon leaves.</summary>
    public virtual Dictionary<string, UnitDotCreateObject>? weaponDots => hero.curWeaponData?.dotObjs(hero);

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        reloadParam(parameters);
    }

    public override void resetElapsed(Dictionary<string, object?>? parameters)
    {
        base.resetElapsed(parameters);
        reloadParam(parameters);
    }

    /// <summary>Reads what the skill was started with: at its start, and each time that it is started again while it runs.</summary>
    public virtual void reloadParam(Dictionary<string, object?>? parameters) { }

    public override void startWithUnit(Unit unit)
    {
        hero = (Hero)unit;
        heroNode = hero.heroNode;
        heroData = hero.ins;
        base.startWithUnit(unit);
    }

    /// <summary>Marks a hit or shot as the skill's own.</summary>
    public virtual void addUnitHurtType(IHurtParameters parameters) { }

    public virtual void updateAttackRate(IHurtParameters parameters, double damageRate = 1) { }

    public virtual int getSignCountByCreateBulletInstance(BulletConfig con) => con.signCount;

    public virtual float getCCRandom01() => RandomSync.CCRANDOM_0_1;

    /// <summary>Creates a hit of the hero, still without a target and damage.</summary>
    public UnitHurtParameters getHurtParameters()
    {
        var parameters = new UnitHurtParameters { sourceUnit = hero, critData = MakeCrit() };
        addUnitHurtType(parameters);
        updateAttackRate(parameters);
        return parameters;
    }

    /// <param name="source">The hit's only source.</param>
    /// <param name="sourceId">The id of that source.</param>
    /// <param name="hurtType">The hit's only type.</param>
    public void changeHealthWithTarget(Foe target, double attackRate, UnitHurtSource source, int sourceId, UnitHurtType hurtType)
    {
        var parameters = getHurtParameters();
        parameters.targetUnit = target;
        parameters.change = -heroData.realAttack * attackRate;
        parameters.clearHurtType();
        parameters.clearHurtSource();
        parameters.addHurtSource(source);
        parameters.addHurtType(hurtType);
        parameters.sourceParam = sourceId;
        parameters.hurt();
    }

    /// <summary>Creates a shot of the hero. The caller sets its path.</summary>
    public virtual BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1)
    {
        var crit = MakeCrit();
        if (con.critChance > 0)
        {
            crit.critChance = con.critChance;
            crit.critDamageRate = con.critDamageRate;
        }

        var data = new BulletInstanceData(con, hero, pos)
        {
            critData = crit,
            attackRate = con.attackRate * damageRate,
            signCount = getSignCountByCreateBulletInstance(con),
            signRate = con.signRate,
            lockTime = con.lockTime,
        };
        addUnitHurtType(data);
        updateAttackRate(data, damageRate);
        return data;
    }

    /// <summary>Fires a stick wave.</summary>
    /// <param name="tp">The wave's direction is from <paramref name="sp"/> to this point.</param>
    /// <param name="acualSp">Where the wave starts.</param>
    public void createStickBullet(BulletConfig con, Vector2 tp, Vector2 sp, Vector2 acualSp)
    {
        var radian = MathF.Atan2(tp.Y - sp.Y, tp.X - sp.X);
        LocusData? way = con.className switch
        {
            "FGBullet" => StraightOn(con, radian),
            "ZZGBullet" or "ZZGBullet1" => new LocusData(StickHoming, hero) { startRadian = radian },
            _ => null,
        };
        if (way == null)
            return;

        var data = createBulletInstance(con, acualSp);
        data.locus = way;
        hero.createBullet(data);
    }

    public void createStickBulletByTarget(BulletConfig con, HealthUnit target) => SendStick(con, target.bodyCenter);

    public void createStickBulletByNearestTarget(BulletConfig con) => SendStick(con, hero.findNearestTarget(Anybody)?.bodyCenter);

    /// <summary>Lets a shot fly straight on, to the end of its range.</summary>
    protected static BulletInstanceData ShotAlong(BulletInstanceData shot, float radian)
    {
        shot.locus = StraightOn(shot.config, radian);
        return shot;
    }

    protected static LocusConfig StickHoming { get; } = new()
    {
        Class = "HomingFollowLocus", Speed = 12, HomingInterval = 0.01f, HomingAngle = 10,
    };

    private static IgnoreObject Anybody { get; } = new(ignoreCanBeFind: true);

    private static LocusData StraightOn(BulletConfig con, float radian) =>
        new() { speed = con.speed, radian = radian, deleteType = BulletDeleteType.moveRange };

    /// <param name="target">The point to aim at; null fires straight ahead.</param>
    private void SendStick(BulletConfig con, Vector2? target)
    {
        var from = hero.bodyCenter;
        createStickBullet(con, target ?? from + new Vector2(hero.scaleX > 0 ? AheadOfHim : -AheadOfHim, 0), from, from);
    }

    private CritData MakeCrit() => needSkillCritByHurtParameters
        ? new CritData
        {
            critChance = hero.skillCritChance,
            critDamageRate = hero.skillCritDamageRate,
        }
        : new CritData();
}
