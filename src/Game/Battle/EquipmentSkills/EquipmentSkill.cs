namespace Game.Battle;

/// <summary>
/// A weapon skill. The hero's attacks charge it; once charged, it fires at his next strike. Subclasses define its effect.
/// </summary>
public partial class EquipmentSkill : WeaponSlotSkill
{
    private EquipmentSkillStatus _status;

    public EquipmentSkillStatus status
    {
        get => _status;
        set
        {
            var was = _status;
            _status = value;
            if (value == EquipmentSkillStatus.Stay)
                hero.addESkill(this);
            else if (value == EquipmentSkillStatus.Prepare && was == EquipmentSkillStatus.Stay)
                skillIns.resetTriggerNum();
        }
    }

    public EquipmentSkillRemoveStatus removeStatus { get; private set; }

    /// <summary>The estimated damage of the current activation.</summary>
    public double totalDamage { get; protected set; }

    /// <summary>A factor on all damage of the skill. A borrowed skill gets it from the skill that borrows it.</summary>
    public float attackRate { get; private set; } = 1;

    /// <summary>Whether the hero stood in a danger mark when the skill began.</summary>
    public bool sourceUnitInWarning { get; set; }

    /// <summary>
    /// Multiplies the skill's damage; below 1 it counts as 1. A burst of signs sets it to the number that it consumes.
    /// </summary>
    public double baseAttackRate { get; set; } = 1;

    /// <summary>Whether nothing of the skill is left in the field, so that it can be removed.</summary>
    public virtual bool checkNormalOverByDeleteDirty => false;

    public virtual bool needWeaponDots => hero.needWeaponDots;

    public override bool needSkillCritByHurtParameters => true;

    public override Dictionary<string, UnitDotCreateObject>? weaponDots
    {
        get
        {
            var dots = needWeaponDots ? base.weaponDots : null;
            if (dots == null || hero.getWeaponDotsAction is not { } change)
                return dots;

            var copies = dots.ToDictionary(static dot => dot.Key, static dot => dot.Value.clone());
            change(this, copies);
            return copies;
        }
    }

    /// <summary>The bullets that must be gone before the skill can be removed.</summary>
    protected List<Bullet> _bullets { get; } = [];

    /// <summary>Whether another effect started the running activation, not a charge.</summary>
    protected bool _triggerByOther { get; set; }

    /// <summary>The strike that started the running activation; null if another effect did.</summary>
    protected ESkillEffectParameters? _ps { get; set; }

    public override void reloadParam(Dictionary<string, object?>? parameters)
    {
        base.reloadParam(parameters);
        attackRate = parameters.floatValue("attackRate", 1);
    }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it =>
        {
            it.eSkillStartEvent += skillStartEvent;
            it.eSkillEffectEvent += skillEffectEvent;
            it.eSkillStopEvent += skillStopEvent;
            it.heroOnAttackEvent += heroOnAttackEvent;
            it.eSkillByOthersTriggerAction += eSkillByOthersTriggerAction;
            it.hurtEvent += hurtEvent;
            it.createFgBulletAction += createFgBulletAction;
        });
        Scope.Listen(battleObject, it =>
        {
            it.waveStartEvent += waveStartEvent;
            it.waveOverEvent += waveOverEvent;
        });
        startRemove();
        PrepareEmblem();
        status = EquipmentSkillStatus.Prepare;
    }

    public override void update(float dt)
    {
        base.update(dt);
        updateRemove(dt);
        MoveEmblem(dt);
    }

    public override void stop(bool dispose)
    {
        hero.removeESkill(this); // a borrowed skill can go while it is ready
        stopRemove();
        base.stop(dispose);
    }

    public override void startChapter(ISimpleChapterData chapterData)
    {
        base.startChapter(chapterData);
        skillIns.resetTriggerNum();
    }

    public override void heroOnAttackEvent(Foe foe)
    {
        if (normalOver || removeStatus != EquipmentSkillRemoveStatus.None || status != EquipmentSkillStatus.Prepare)
            return;

        skillIns.addTriggerNum();
        if (skillIns.canTrigger)
            status = EquipmentSkillStatus.Stay;
    }

    public override void skillStartEvent(EquipmentSkill skill)
    {
        if (skill != this)
            return;

        skillIns.triggerStart();
        calculateTotalDamage();
    }

    public override void skillEffectEvent(EquipmentSkill skill, ESkillEffectParameters ps)
    {
        if (skill == this)
            Begin(ps, 1);
        else
            GiveWay(skill);
    }

    /// <summary>Fires the skill without a charge.</summary>
    public virtual void triggerSkillEffectByOther(ESkillTriggerByOthersParameters request) => Begin(null, request.scale);

    public virtual void waveStartEvent() { }

    public virtual void waveOverEvent() { }

    public virtual void createFgBulletAction(BulletInstanceData ins) { }

    public override BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1)
    {
        var data = base.createBulletInstance(con, pos, damageRate);
        data.equipmentSkill = this;
        hero.createBulletByEquipmentSkillAction?.Invoke(this, data);
        return data;
    }

    public override int getSignCountByCreateBulletInstance(BulletConfig con) => con.signCount + skillIns.instance.signCountBySmith;

    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1) =>
        updateAttackRateByRate(parameters, damageRate, SkillConfig.attackRate);

    /// <param name="attackRate">0 keeps the hit's own rate.</param>
    /// <param name="attackRateBySmith">0 uses the item's smithing affixes for this slot.</param>
    public void updateAttackRateByRate(IHurtParameters p, double damageRate = 1, double attackRate = 1, double attackRateBySmith = 0)
    {
        var stacks = Math.Max(baseAttackRate, 1);
        var own = attackRate > 0 ? damageRate * attackRate : p.attackRate;
        var smith = attackRateBySmith > 0 ? attackRateBySmith : stacks * skillIns.instance.attackRateBySmith;
        p.attackRate = (own * stacks + smith) * RateOfLevels * this.attackRate;
    }

    public virtual void calculateTotalDamage()
    {
        var hit = new HurtParameters { attackRate = 0 };
        addUnitHurtType(hit);
        updateAttackRate(hit);
        totalDamage = heroData.attack * hit.attackRate;
    }

    /// <summary>Called when the item is taken off: removes the skill as soon as nothing of it is left in the field.</summary>
    public void deleteDirty()
    {
        removeStatus = EquipmentSkillRemoveStatus.Stay;
        EndIfNothingIsLeft();
    }

    public void addBulletByCheckRemove(Bullet? bullet)
    {
        if (bullet != null)
            _bullets.Add(bullet);
    }

    public void startRemove()
    {
        _bullets.Clear();
        removeStatus = EquipmentSkillRemoveStatus.None;
    }

    public void updateRemove(float dt)
    {
        EndIfNothingIsLeft();
        _bullets.RemoveAll(static bullet => !bullet.activeSelf);
    }

    public void stopRemove() => _bullets.Clear();

    /// <summary>Vibrates the device and shows the skill's name over the hero, and its emblem behind him.</summary>
    protected void ShowSkill()
    {
        TapticEngine.TriggerLight();
        triggerEffectDisplay();
        ShowEmblem();
    }

    /// <summary>Begins the effect. Overrides call this first and then add their own steps.</summary>
    /// <param name="strike">The strike that releases the skill; null when another skill or an ability fires it.</param>
    /// <param name="scale">Multiplies the hero's facing: below 0, the effect goes backwards.</param>
    protected virtual void Begin(ESkillEffectParameters? strike, float scale) => (_ps, _triggerByOther) = (strike, strike == null);

    /// <summary>Reports that the effect of an activation has ended.</summary>
    protected void TellOver() => hero.eSkillTriggerOverAction?.Invoke(this, _triggerByOther);

    /// <summary>Bursts a share of the signs on every foe who has some.</summary>
    /// <param name="fired">Called with each bullet.</param>
    protected void BurstSigns(BulletConfig bullet, float rate, bool removeSign, Action<Bullet?>? fired = null)
    {
        ShowBurst();
        foreach (var unit in unitMgr.activeEnemies())
        {
            if (unit is not HealthUnit foe || ShareOfSigns(foe, rate) is not (> 0 and var signs))
                continue;

            var burst = hero.createJQYBBullet(foe, bullet, this, signs, signs, removeSign);
            fired?.Invoke(burst);
        }
    }

    protected void ShowBurst()
    {
        hero.AddEffect("eft_skill_9", SortingLayer.GroundEffect, hero.footCenter)?.runRemoveActionByAnimationAsINode("skill1");
        GameSoundManager.playSFX("SwordExplode");
    }

    /// <summary>The number of a foe's signs for this share, rounded up. 0 only if he has none.</summary>
    protected static int ShareOfSigns(HealthUnit foe, float rate) =>
        foe.signObj is { count: >= 1 and var signs } ? Math.Clamp(SignCountObject.RoundUp(signs * rate), 1, signs) : 0;

    /// <summary>Starts a skill on the hero that belongs to the same item and slot.</summary>
    protected void StartAbility(string className, string abilityTag, Npc? npc = null)
    {
        Dictionary<string, object?> parameters = new() { ["equipmentIns"] = equipmentIns, ["skillIns"] = skillIns };
        if (npc != null)
            parameters["npc"] = npc;
        hero.triggerSkillInterval(className, abilityTag, parameters: parameters);
    }

    private void eSkillByOthersTriggerAction(ESkillTriggerByOthersParameters request)
    {
        // If it fired again after its item was taken off, the skill would never be removed.
        if (removeStatus != EquipmentSkillRemoveStatus.None)
            return;

        if (request.order == skillOrder && (request.equipmentConfig == null || request.equipmentConfig.id == equipmentIns.config.id))
            triggerSkillEffectByOther(request);
    }

    private void EndIfNothingIsLeft()
    {
        if (removeStatus != EquipmentSkillRemoveStatus.Stay || !checkNormalOverByDeleteDirty)
            return;

        normalOver = true;
        removeStatus = EquipmentSkillRemoveStatus.Over;
    }
}

public enum EquipmentSkillStatus
{
    None = 0,

    /// <summary>The skill counts the hero's attacks until it is charged.</summary>
    Prepare = 1,

    /// <summary>The skill is charged.</summary>
    Stay = 2,
}
