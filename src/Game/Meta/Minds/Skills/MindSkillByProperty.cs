namespace Game.Meta;

/// <summary>An inner art that can raise a property of the hero. The value follows the art's level.</summary>
public abstract class MindSkillByProperty(string? propertyType) : MindSkill
{
    protected virtual float propertyValue => mindData.rate;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        addProperty();
        Scope.Defer(removeProperty);
    }

    protected override void upgradeMindAction(MindData mind) => addProperty();

    protected void addProperty() => SetProperty(propertyValue);

    private void removeProperty() => SetProperty(0);

    private void SetProperty(float value)
    {
        if (propertyType != null)
            hero.setPropertyValue(propertyType, tag, value, source: BattlePropertySource.Education);
    }
}

/// <summary>
/// Raises a property in <see cref="EducationData"/> by the art's count. It isn't reset when the skill stops, so it lasts between
/// battles.
/// </summary>
public abstract class MindSkillByProperty1(string propertyType) : MindSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        addProperty();
    }

    protected override void upgradeMindAction(MindData mind) => addProperty();

    private void addProperty() => mainData.setPropertyValue(propertyType, tag, mindData.count);
}

/// <summary>Raises a property by the art's rate for each piece with these stars, in all loadouts together.</summary>
public abstract class MindSkillWithSuitByProperty(string propertyType, int minQuality, int maxQuality) : MindSkillByProperty(propertyType)
{
    protected override float propertyValue => mindData.rate * hero.Loadouts.SelectMany(static suit => suit.equipments.Values).Distinct()
        .Count(item => item.quality >= minQuality && item.quality <= maxQuality);

    protected override void Listen()
    {
        Scope.Listen(hero, it => it.toggleWeaponEvent += addProperty);
        Scope.Listen(mainData, it =>
        {
            it.equipEquipmentToSuitAction += (_, _) => addProperty();
            it.unequipEquipmentFromSuitAction += (_, _) => addProperty();
            it.upgradeEquipmentInstanceQualityEvent += _ => addProperty();
            it.resetEquipmentAction += _ => addProperty();
        });
    }
}

/// <summary>Raises the attack in trials that favour its weapon type. The trial itself applies the art's rate.</summary>
public abstract class MindSkillByPvpAttackRate(int weaponType) : MindSkill
{
    protected override void Listen() => Scope.Listen(mainNode, it => it.getMindSkillByPvpAttackRateAction += Answer);

    private void Answer(List<MindSkill> skills, int favoured)
    {
        if (favoured == weaponType && mindData.IsLearned)
            skills.Add(this);
    }
}
