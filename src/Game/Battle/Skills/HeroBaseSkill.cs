namespace Game.Battle;

/// <summary>A skill of the hero: it may strike, and shoot in his name.</summary>
public abstract partial class HeroBaseSkill : HealthUnitBaseSkill
{
    private const float AheadOfHim = 2;

    public Hero hero { get; private set; } = null!;

    public HeroNode heroNode { get; private set; } = null!;

    public HeroIns heroData { get; private set; } = null!;

    public UnitTextObject textObject => hero.textObject;

    public UnitDamageTextObject damageTextObject => hero.damageTextObject;

    /// <summary>Its hits may be critical as those of his weapon's skills.</summary>
    public virtual bool needSkillCritByHurtParameters => false;

    /// <summary>What his weapon leaves on those it hits.</summary>
    public virtual Dictionary<string, UnitDotCreateObject>? weaponDots => hero.curWeaponData?.dotObjs(hero);

    public override void startWithUnit(Unit unit)
    {
        hero = (Hero)unit;
        heroNode = hero.heroNode;
        heroData = hero.ins;
        base.startWithUnit(unit);
    }

    /// <summary>Marks its hits and shots as its own.</summary>
    public virtual void addUnitHurtType(IHurtParameters parameters) { }

    public virtual void updateAttackRate(IHurtParameters parameters, double damageRate = 1) { }

    public virtual int getSignCountByCreateBulletInstance(BulletConfig con) => con.signCount;

    public virtual float getCCRandom01() => RandomSync.CCRANDOM_0_1;

    /// <summary>A hit of his, without target and damage so far.</summary>
    public UnitHurtParameters getHurtParameters()
    {
        var parameters = new UnitHurtParameters { sourceUnit = hero, critData = MakeCrit() };
        addUnitHurtType(parameters);
        updateAttackRate(parameters);
        return parameters;
    }

    public void changeHealthWithTarget(Foe target, double attackRate)
    {
        var parameters = getHurtParameters();
        parameters.triggerNegative = false;
        parameters.targetUnit = target;
        parameters.change = -heroData.realAttack * attackRate;
        parameters.hurt();
    }

    /// <param name="source">The only one of <see cref="UnitHurtSource"/> that it counts as.</param>
    /// <param name="sourceId">Which one of those it was.</param>
    /// <param name="hurtType">The only one of <see cref="UnitHurtType"/>.</param>
    public void changeHealthWithTarget(Foe target, double attackRate, int source, int sourceId, int hurtType)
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

    /// <summary>Hits those who touch him.</summary>
    public virtual void triggerDamage()
    {
        foreach (var touched in hero.contactUnits.ToArray())
        {
            if (touched.assailable)
                beginContact(touched);
        }
    }

    public virtual void beginContact(Unit unit) { }

    /// <summary>A shot of his. Its way is still to be set.</summary>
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

    /// <summary>Sends out the wave of a staff.</summary>
    /// <param name="tp">Its direction is that from <paramref name="sp"/> to this point.</param>
    /// <param name="acualSp">Where it begins.</param>
    public void createStickBullet(BulletConfig con, Vector2 tp, Vector2 sp, Vector2 acualSp)
    {
        var radian = MathF.Atan2(tp.Y - sp.Y, tp.X - sp.X);
        LocusData? way = con.className switch
        {
            "FGBullet" => new LocusData { speed = con.speed, radian = radian, deleteType = BulletDeleteType.moveRange },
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

    public void createStickBulletByFarestTarget(BulletConfig con) => SendStick(con, hero.findFarestTarget(Anybody)?.bodyCenter);

    protected static LocusConfig StickHoming { get; } = new()
    {
        Class = "HomingFollowLocus", Speed = 12, HomingInterval = 0.01f, HomingAngle = 10,
    };

    private static IgnoreObject Anybody { get; } = new(ignoreCanBeFind: true);

    /// <param name="target">None sends it straight ahead.</param>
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
