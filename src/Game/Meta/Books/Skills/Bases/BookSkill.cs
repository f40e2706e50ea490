namespace Game.Battle;

/// <summary>
/// What a book does in battle. Its class is "BookSkill" + the book's id; its numbers come from <see cref="bookData"/> and
/// <see cref="BookConfig"/>.
/// </summary>
public abstract class BookSkill : GrowthSkill
{
    public BookIns bookIns { get; private set; } = null!;

    public BookData bookData => bookIns.data;

    protected BookConfig BookConfig => bookIns.config;

    protected override int SourceId => bookData.id;

    public override void reloadParam(Dictionary<string, object?>? parameters) => bookIns = (parameters?.GetValueOrDefault("ins") as BookIns)!;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(bookData, it =>
        {
            it.upgradeEvent += upgradeBookAction;
            it.resetEvent += resetBookAction;
            it.propertyChangeEvent += onPropertyChange;
        });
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
}
