namespace Game.Battle;

/// <summary>
/// An ability of an item that the hero wears. After the item is taken off, it stays until the item's last weapon skills are done.
/// </summary>
public partial class EquipmentAbility : EquipmentPassiveSkill
{
    private List<EquipmentSkill> equipmentSkillsByRemove = [];

    /// <summary>The name of the hero figure that this ability shows instead of the usual one.</summary>
    private string? look;

    public EquipmentAbilityInstance ability { get; private set; } = null!;

    public EquipmentAbilityRemoveStatus removeStatus { get; private set; }

    /// <summary>The slot of the weapon skill whose marks and rates its hits take over; 0 for none.</summary>
    public virtual int targetSkillOrder => 0;

    private bool IsWeaponInHand => removeStatus == EquipmentAbilityRemoveStatus.None && hero.curWeaponData == equipmentIns.instance;

    private EquipmentSkill? TargetSkill => targetSkillOrder == 0
        ? null
        : hero.equipmentInsList.FirstOrDefault(worn => worn.instance == hero.curWeaponData)?.activeSkillList
            .ElementAtOrDefault(targetSkillOrder - 1)?.equipmentSkill;

    public override void reloadParam(Dictionary<string, object?>? parameters)
    {
        base.reloadParam(parameters);
        ability = Given<EquipmentAbilityInstance>(parameters, "ability");
    }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(ability, it => it.upgradeLevelAction += upgradeLevelAction);
        Scope.Listen(battleObject, it =>
        {
            it.waveStartEvent += BattleObject_waveStartEvent;
            it.waveStayEvent += BattleObject_waveStayEvent;
            it.waveOverEvent += BattleObject_waveOverEvent;
            it.breakthroughPrepareEvent += BattleObject_breakthroughPrepareEvent;
            it.resetPrepareEvent += BattleObject_resetPrepareEvent;
        });
    }

    public override void update(float dt)
    {
        base.update(dt);
        updateRemove(dt);
    }

    public virtual void upgradeLevelAction() { }

    public virtual void BattleObject_waveStartEvent() { }

    public virtual void BattleObject_waveStayEvent() { }

    public virtual void BattleObject_waveOverEvent() { }

    public virtual void BattleObject_breakthroughPrepareEvent() { }

    public virtual void BattleObject_resetPrepareEvent(int aimStage) { }

    public override BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1)
    {
        var data = base.createBulletInstance(con, pos, damageRate);
        data.signSource = SignSource.EquipmentSkill;
        return data;
    }

    public override void addUnitHurtType(IHurtParameters parameters)
    {
        base.addUnitHurtType(parameters);
        TargetSkill?.addUnitHurtType(parameters);
    }

    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1) =>
        TargetSkill?.updateAttackRate(parameters, damageRate);

    public override int getSignCountByCreateBulletInstance(BulletConfig con) => con.signCount + ability.signCountBySmith;

    /// <summary>Removes the ability as soon as these skills are done.</summary>
    public void deleteLaterBySkills(List<EquipmentSkill>? skills)
    {
        equipmentSkillsByRemove = [.. skills ?? []]; // the item's other abilities get the same list
        removeStatus = EquipmentAbilityRemoveStatus.Stay;
        ShowLook(null);
        updateRemove(0);
    }

    public void updateRemove(float dt)
    {
        if (removeStatus != EquipmentAbilityRemoveStatus.Stay
            || !equipmentSkillsByRemove.TrueForAll(static skill => skill.stopped || skill.isDone()))
            return;

        removeStatus = EquipmentAbilityRemoveStatus.Over;
        normalOver = true;
    }

    /// <summary>
    /// Gives the hero a figure of this ability's own, or with null his usual one. It is only shown while he wears the weapon,
    /// because the figure holds that weapon in its hand.
    /// </summary>
    protected void ShowLook(string? figure)
    {
        if (figure == look || figure != null && !IsWeaponInHand)
            return;

        hero.targetSaName = look = figure;
        heroNode.reloadSa();
    }

    protected override void ShowName()
    {
        Announce(ability.name, ability.config.iconUrl);
        hero.abilityTriggerDisplayAction?.Invoke(ability);
    }
}

public enum EquipmentAbilityRemoveStatus
{
    None = 0,
    Stay = 1,
    Over = 2,
}
