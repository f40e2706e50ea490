namespace Game.Battle;

/// <summary>
/// What a book does in battle. Its class is "BookSkill" + the book's id; its numbers come from <see cref="bookData"/> and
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

    /// <summary>The hero says the book's line, once in his life.</summary>
    public void triggerDialog()
    {
        if (hero.isNormal && BookConfig.dialog != null && mainData.triggerBookDialog(bookData))
            hero.startDialogue(LocalizedUtils.StringForKey(BookConfig.dialog), 0.7f);
    }

    protected static bool Chance(double probability) => RandomSync.CCRANDOM_0_1 <= probability;

    /// <summary>A plain strike of the hero's, as against a skill, a shot or a launch.</summary>
    protected static bool IsNormalHit(UnitHurtParameters hit) => hit.normal && hit.normalSource;

    /// <summary>With the chance "arate" the hit is critical, and the book's "mul" is its multiplier.</summary>
    protected void TryCritical(UnitHurtParameters hit)
    {
        if (hit.critical || !Chance(BookConfig.aRate))
            return;

        hit.updateCritChance(1);
        hit.updateCritDamageRate(bookData.finalMul);
    }

    /// <summary>The book's name rises over the hero's head.</summary>
    protected void ShowName() => textObject.addText(tag, bookData.name, 0.75f);
}
