namespace Game.Battle;

/// <summary>The battle skill of a tech; its effect follows the level. The class name is "TechSkill" + the tech's id.</summary>
public abstract class TechSkill : HeroBaseSkill
{
    public TechIns techIns { get; private set; } = null!;

    public TechData techData => techIns.data;

    public override void reloadParam(Dictionary<string, object?>? parameters) =>
        techIns = (parameters?.GetValueOrDefault("ins") as TechIns)!;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(techData, it =>
        {
            it.upgradeEvent += upgradeTechAction;
            it.resetEvent += resetTechAction;
        });
        Scope.Defer(TakeBack);
        Apply();
    }

    public void upgradeTechAction(TechData tech) => Apply();

    public void resetTechAction(TechData tech) => Apply();

    /// <summary>Applies the effect, at the start and after each change of level. Replaces the earlier values.</summary>
    protected abstract void Apply();

    protected virtual void TakeBack() { }
}

/// <summary>Adds the tech's values for these keys to those of its book.</summary>
public abstract class TechBookSkill(params string[] bookTags) : TechSkill
{
    private const string Key = "techSkill";

    protected TechBookSkill() : this(UnitValueType.Rate) { }

    protected override void Apply()
    {
        foreach (var bookTag in bookTags)
            techIns.bookData?.setValueAddition(bookTag, Key, techData.getValue(bookTag));
    }

    protected override void TakeBack()
    {
        foreach (var bookTag in bookTags)
            techIns.bookData?.removeValueAddition(bookTag, Key);
    }
}

public abstract class TechBookCountSkill() : TechBookSkill(UnitValueType.Count);

public abstract class TechBookMulSkill() : TechBookSkill(UnitValueType.Mul);

public abstract class TechBookTimeSkill() : TechBookSkill(UnitValueType.Time);

public abstract class TechBookAttackRateSkill() : TechBookSkill(UnitValueType.AttackRate);

/// <summary>Raises a property of the hero by the tech's "rate".</summary>
public abstract class TechPropertySkill(string propertyType) : TechSkill
{
    protected override void Apply() => hero.setPropertyValue(propertyType, tag, techData.rate);

    protected override void TakeBack() => hero.setPropertyValue(propertyType, tag, 0);
}

/// <summary>Grants one more tech of its list with each level. They stay until all of the hero's techs are cleared.</summary>
public abstract class TechListSkill : TechSkill
{
    private readonly HashSet<int> techs = [];

    protected override void Apply()
    {
        foreach (var member in techData.techList.Take(techData.level))
        {
            if (techs.Add(member.id))
                hero.addTech(member, loadByRecord: true);
        }
    }
}
