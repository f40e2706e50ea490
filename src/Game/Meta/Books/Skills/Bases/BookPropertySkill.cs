namespace Game.Battle;

/// <summary>Holds one property of the hero, which follows the book's level. A figure may flash when the skill starts.</summary>
public abstract class BookPropertySkill : BookSaSkill
{
    private float flashLeft;

    public abstract string property { get; }

    public virtual double propertyValue => bookData.finalRate;

    public virtual string? saName => null;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        addProperty();
        if (saName == null)
            return;

        flashLeft = AddSa(saName, "skill2", loop: false);
        visible = true;
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (sa != null && (flashLeft -= dt) <= 0)
            removeSa();
    }

    /// <summary>Sets all that the skill holds. The base takes it back when the skill stops.</summary>
    public virtual void addProperty() => setProperty(property, propertyValue);

    protected override void ValuesChanged() => addProperty();
}
