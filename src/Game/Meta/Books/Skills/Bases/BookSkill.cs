namespace Game.Battle;

/// <summary>
/// The battle skill of a book. The class name is "BookSkill" + the book's id; its numbers come from <see cref="bookData"/> and
/// <see cref="BookConfig"/>.
/// </summary>
public abstract partial class BookSkill : GrowthSkill
{
    public BookIns bookIns { get; private set; } = null!;

    public BookData bookData => bookIns.data;

    protected BookConfig BookConfig => bookIns.config;

    protected override int SourceId => bookData.id;

    protected bool AtLowHealth => HealthFraction <= BookConfig.aHealthRate;

    public override void reloadParam(Dictionary<string, object?>? parameters) =>
        bookIns = (parameters?.GetValueOrDefault("ins") as BookIns)!;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(bookData, it =>
        {
            it.upgradeEvent += upgradeBookAction;
            it.resetEvent += resetBookAction;
            it.propertyChangeEvent += onPropertyChange;
        });
        ListenForCue();
    }

    public virtual void upgradeBookAction(BookData book) => ValuesChanged();

    public virtual void resetBookAction(BookData book) => ValuesChanged();

    public virtual void onPropertyChange(BookData book, string propertyType) => ValuesChanged();

    public override void addUnitHurtType(IHurtParameters parameters) => parameters.addHurtSource(UnitHurtSource.Book);

    /// <summary>The hero says the book's line. This happens only once per player and book.</summary>
    public void triggerDialog()
    {
        if (hero.isNormal && BookConfig.dialog != null && mainData.triggerBookDialog(bookData))
            hero.startDialogue(LocalizedUtils.StringForKey(BookConfig.dialog), 0.7f);
    }

    protected static bool Chance(double probability) => RandomSync.CCRANDOM_0_1 <= probability;

    /// <summary>Whether the hit comes from a normal attack itself, not from a skill, a bullet or a launch.</summary>
    protected static bool IsNormalHit(UnitHurtParameters hit) => hit.normal && hit.normalSource;

    /// <summary>Makes the hit critical with the chance "arate". The critical multiplier is the book's "mul".</summary>
    protected void TryCritical(UnitHurtParameters hit)
    {
        if (hit.critical || !Chance(BookConfig.aRate))
            return;

        hit.updateCritChance(1);
        hit.updateCritDamageRate(bookData.finalMul);
    }

    /// <summary>Shows the book's name above the hero's head.</summary>
    protected void ShowName() => textObject.addText(tag, bookData.name, 0.75f);
}
