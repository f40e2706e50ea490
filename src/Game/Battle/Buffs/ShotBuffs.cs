namespace Game.Battle;

/// <summary>When the hero steps back, a strike follows where he stood.</summary>
public sealed class BuffSkill22 : BuffSkill
{
    private float cooling;

    public override void enableUpdate(float dt) => cooling -= dt;

    protected override void Begin() => Scope.Listen(hero, it => it.heroBackStartEvent += () =>
    {
        if (cooling > 0)
            return;

        cooling = Config.aTime;
        var shot = createBulletInstance(Config.bullet!, hero.groundCenter, Config.rate);
        shot.scale = 1.6f;
        unitMgr.createHeroBullet(shot);
    });
}

/// <summary>Each attack also fires a shot backwards.</summary>
public sealed class BuffSkill24 : BuffSkill
{
    public override void heroOnAttackEvent(Foe foe) => ShootAhead(Config.bullet!, Config.rate, DamageType.MultipleTimes, backwards: true);
}

/// <summary>Each attack also fires a shot ahead.</summary>
public sealed class BuffSkill25 : BuffSkill
{
    public override void heroOnAttackEvent(Foe foe) => ShootAhead(Config.bullet!, Config.rate, DamageType.MultipleTimes);
}

/// <summary>
/// A volley of "count" shots at the nearest foe, "time" seconds apart. While there is no foe, the volley waits.
/// </summary>
public abstract class BuffVolleySkill : BuffSkill
{
    protected Volley Shots { get; } = new();

    public override void enableUpdate(float dt)
    {
        if (!Shots.IsDue(dt) || hero.findNearestTarget() is not { } foe)
            return;

        ShootAt(foe);
        Shots.Count();
    }

    protected abstract void ShootAt(Foe foe);
}

/// <summary>Swords fall on the foes when a wave's fight begins.</summary>
public sealed class BuffSkill27 : BuffVolleySkill
{
    private bool armed;

    public override void BattleObject_waveStartEvent()
    {
        armed = true;
        Shots.Cancel();
    }

    public override void BattleObject_waveStayEvent()
    {
        if (armed)
            Shots.Start(Config.count, Config.time);
        armed = false;
    }

    protected override void ShootAt(Foe foe)
    {
        var place = foe.footCenter + new Vector2(MathF.Cos(RandomSync.CCRANDOM_MINUS1_1 * MathF.PI), 0);
        var sword = createBulletInstance(Config.bullet!, place, Config.rate * (1 + hero.ljDamageRate));
        sword.signCount = Math.Max(Config.count1 + hero.ljSignCount, hero.minLjSignCount);
        unitMgr.createHeroBullet(sword);
    }
}

/// <summary>When the hero is hit, a volley falls on the foes.</summary>
public sealed class BuffSkill29 : BuffVolleySkill
{
    public override void hurtEvent(UnitHurtParameters ps)
    {
        if (HasLanded(ps) && !Shots.IsRunning)
            Shots.Start(Config.count, Config.time);
    }

    protected override void ShootAt(Foe foe)
    {
        var place = foe.groundCenter + new Vector2(RandomSync.CCRANDOM_MINUS1_1, RandomSync.CCRANDOM_MINUS1_1);
        var palm = createBulletInstance(Config.bullet!, place, Config.rate);
        palm.scale = 1.6f;
        hero.createBullet(palm);
    }
}

/// <summary>The hero's first attack of each wave fires chain lightning.</summary>
public sealed class BuffSkill28 : BuffSkill
{
    private const float Range = 50;

    private bool canAttack = true;

    public override void BattleObject_waveStartEvent() => canAttack = true;

    public override void heroOnAttackEvent(Foe foe)
    {
        if (!canAttack || (foe ?? hero.findNearestTarget()) is not { } target)
            return;

        canAttack = false;
        hero.createBullet(MakeChain(Config.bullet!, target, Config.count, Range, damageRate: 1));
    }
}
