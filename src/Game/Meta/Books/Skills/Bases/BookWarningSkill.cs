namespace Game.Battle;

/// <summary>Its effect is on while the hero stands on ground that a foe has marked for an attack.</summary>
public abstract class BookWarningSkill : BookSaSkill
{
    protected override bool? Condition => InWarningArea;
}

/// <summary>Holds one property while the hero stands on marked ground.</summary>
public abstract class BookWarningPropertySkill : BookWarningSkill
{
    public abstract string property { get; }

    public virtual double propertyValue => bookData.finalRate;

    public override void addEffect() => addProperty();

    public override void removeEffect() => removeProperty();

    public virtual void addProperty()
    {
        if (isEffect)
            setProperty(property, propertyValue);
    }

    public virtual void removeProperty() => setProperty(property, 0);

    protected override void ValuesChanged() => addProperty();
}

public abstract class BookWarningSDLSkill : BookSDLSkill
{
    protected override bool? Condition => InWarningArea;
}

public abstract class BookWarningLJSkill : BookLJSkill
{
    protected override bool? Condition => InWarningArea;
}

public abstract class BookWarningSkillByMore : BookSkillByMore
{
    protected override bool? Condition => InWarningArea;
}

public abstract class BookWarningTLZSkill : BookTLZSkill
{
    protected override bool? Condition => InWarningArea;
}
