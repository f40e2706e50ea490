namespace Game.Battle;

/// <summary>The hero's shots. Skills can change each kind of shot before it is fired.</summary>
public partial class Hero
{
    private const float LeapRange = 40;

    private static readonly Vector2 OverTheHead = new(0, 0.8f);
    private static readonly HashSet<string> FlyingSticks = ["FGBullet", "FGBullet1", "ZZGBullet", "ZZGBullet1"];

    public Action<Bullet?>? createSDLBulletAction { get; set; }

    /// <summary>Called before a stick wave is fired.</summary>
    public Action<BulletInstanceData>? createFgBulletAction { get; set; }

    /// <summary>Called before damage leaps on as a shot.</summary>
    public Action<BulletInstanceData>? createTSBulletAction { get; set; }

    /// <summary>Gets the hit from which the damage leaps on, and may raise its rate.</summary>
    public Action<TSDamageRateObject, UnitHurtParameters>? updateTSDamageRateAction { get; set; }

    public Action<EquipmentSkill, BulletInstanceData>? createJQYBBulletAction { get; set; }

    /// <summary>Called when signs burst, with the weapon skill that caused it, if any, and the shot.</summary>
    public Action<EquipmentSkill?, BulletInstanceData>? triggerJQYBAction { get; set; }

    /// <summary>Asks the skill that chains the hero's strikes for a number of further strikes at once.</summary>
    public Action<int>? ljHurtUnitAction { get; set; }

    public Action? triggerLJAction { get; set; }

    public Action? triggerCreateLJAction { get; set; }

    public override Bullet? createBullet(BulletInstanceData data)
    {
        if (FlyingSticks.Contains(data.config.className))
        {
            data.fgDamageRate += fgDamageRate;
            data.addHurtSource(UnitHurtSource.FG);
            createFgBulletAction?.Invoke(data);
        }

        return unitMgr.createHeroBullet(data) as Bullet;
    }

    public Bullet? createSDLBullet(BulletInstanceData data, bool triggerEvent = true)
    {
        var bullet = createBullet(data);
        if (triggerEvent)
            createSDLBulletAction?.Invoke(bullet);
        return bullet;
    }

    /// <summary>Bursts a number of the signs on a unit, once more for each <see cref="HealthUnit.jqybCount"/>.</summary>
    public Bullet? createJQYBBullet(
        HealthUnit unit, BulletConfig bulletCon, EquipmentSkill? eSkill, double damageRate, int cnt, bool removeSign = true)
    {
        if (eSkill == null)
            return null;

        eSkill.baseAttackRate = damageRate;
        var bullet = Burst(unit, bulletCon, eSkill, cnt);
        for (var more = 0; more < jqybCount; more++)
            eSkill.addBulletByCheckRemove(Burst(unit, bulletCon, eSkill, cnt));
        if (removeSign)
            unit.removeSign(cnt);
        return bullet;
    }

    /// <summary>
    /// Lets the damage of a hit leap on from its target to other foes. Only the first leap from a hit keeps its critical damage.
    /// </summary>
    /// <param name="lockTime">Seconds for which the leaps lock the foes that they hit.</param>
    public void createTSBullet(Unit unit, BulletConfig bulletCon, int count, UnitHurtParameters ps, float lockTime = 0)
    {
        if (findNearestTarget(new IgnoreObject { ignoreUnits = [unit] }) is not { } next)
            return;

        var raised = new TSDamageRateObject();
        updateTSDamageRateAction?.Invoke(raised, ps);
        var damage = ps.tsCount++ == 0 ? ps.realAttack : ps.realBaseAttack;
        var way = next.bodyCenter - unit.bodyCenter;
        var data = new BulletInstanceData(bulletCon, this, unit.bodyCenter)
        {
            locus = new LocusData
            {
                speed = bulletCon.speed, targetUnit = next, radian = MathF.Atan2(way.Y, way.X), deleteType = BulletDeleteType.moveRange,
            },
            attackRate = bulletCon.attackRate,
            impactSa = "eft_skill_21",
            impactAni = "skill2",
            needSourceUnitRate = false,
            actualAttack = Math.Abs((1 + independentTsDamageRate) * (1 + tsDamageRate + raised.rate) * damage),
            catapult = new BulletCatapultData { count = count, range = LeapRange, needRecordContactUnit = true, contactUnits = { unit } },
        };
        if (lockTime > 0)
            data.lockTime = (float)dingShenTime + lockTime;
        createTSBulletAction?.Invoke(data);
        createBullet(data);
    }

    private Bullet? Burst(HealthUnit unit, BulletConfig bulletCon, EquipmentSkill eSkill, int signs)
    {
        var data = eSkill.createBulletInstance(bulletCon, unit.getHeadXY(parent!, OverTheHead));
        data.targetUnit = unit;
        data.jqybSignCount = signs;
        data.equipmentSkill = eSkill;
        var bullet = createBullet(data);
        createJQYBBulletAction?.Invoke(eSkill, data);
        data.attackRate *= 1 + jqybDamageRate; // last, so that it also raises what listeners have added
        return bullet;
    }
}
