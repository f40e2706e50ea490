namespace Game.Battle;

/// <summary>Raises one property of the hero, depending on the book's level. An aura may flash at the start.</summary>
public abstract class BookPropertySkill(string held, string? flash = null, BookValue? value = null) : BookSaSkill
{
    public string property => held;

    public double propertyValue => (value ?? BookValue.Rate).Of(bookData);

    public string? saName => flash;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        addProperty();
        if (saName != null)
            FlashSa(saName);
    }

    /// <summary>Sets the properties. The base class resets them when the skill stops.</summary>
    public virtual void addProperty() => setProperty(property, propertyValue);

    protected override void ValuesChanged() => addProperty();
}
