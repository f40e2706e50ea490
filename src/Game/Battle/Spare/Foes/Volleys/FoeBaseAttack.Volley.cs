namespace Game.Battle;

/// <summary>Timed shots for any attack. None has them at present: attacks shoot with <see cref="AttackShots"/>.</summary>
partial class FoeBaseAttack
{
    /// <summary>The attack's timed shots. They begin when the attack sets their <c>needUpdate</c>.</summary>
    public FoeCreateAttackBulletObject? createBulletObject { get; private set; }

    /// <summary>The attack has timed shots.</summary>
    public virtual bool needCreateBulletObject => false;

    /// <summary>
    /// The timed shots end with the attack, unless another foe runs them. If this is false, shots that have begun go on to the
    /// last.
    /// </summary>
    public virtual bool needRemoveCreateBulletObject => true;

    public virtual IReadOnlyList<BulletConfig>? createBulletConfigs => null;

    /// <summary>One of <see cref="FoeVolleyPattern"/>.</summary>
    public virtual string? createBulletSkillClass => null;

    /// <summary>The foe that runs the timed shots. An avatar leaves that to its main foe.</summary>
    public virtual Foe createBulletEnemy => enemy;

    /// <summary>Called in every frame after the last of the timed shots.</summary>
    public virtual void CreateBulletObject_UpdateOverEvent() { }

    /// <summary>Called with each unit that the timed shots create.</summary>
    public virtual void CreateBulletObject_CreateUnitEvent(Unit unit) { }

    partial void StartVolley()
    {
        if (!needCreateBulletObject)
            return;

        var volley = createBulletObject = new FoeCreateAttackBulletObject
        {
            createBulletConfigs = createBulletConfigs ?? [],
            attackConfig = config,
            enemy = createBulletEnemy,
            attackEnemy = enemy,
            attackTarget = attackTarget,
            skillClass = createBulletSkillClass,
        };
        volley.updateOverEvent += CreateBulletObject_UpdateOverEvent;
        volley.createUnitEvent += CreateBulletObject_CreateUnitEvent;
        volley.enemy.addCreateBullet(volley);
        volley.start();
    }

    partial void StopVolley(State? next)
    {
        if (createBulletObject is not { } volley)
            return;

        createBulletObject = null;
        volley.updateOverEvent -= CreateBulletObject_UpdateOverEvent;
        volley.createUnitEvent -= CreateBulletObject_CreateUnitEvent;
        if (needRemoveCreateBulletObject)
            volley.needUpdate = volley.enemy != enemy && next?.stateType != FoeStun;
        volley.Release();
    }
}
