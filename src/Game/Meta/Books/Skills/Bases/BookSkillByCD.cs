namespace Game.Battle;

/// <summary>A skill with a cooldown after each use.</summary>
public abstract class BookSkillByCD : BookSaSkill
{
    private float cooling;

    public BookSkillByCDStatus skillStatus { get; private set; } = BookSkillByCDStatus.Stay;

    /// <summary>In seconds.</summary>
    public virtual float cooldown => BookConfig.aCooldown;

    /// <summary>Whether the cooldown can begin after a use.</summary>
    public virtual bool checkExitOver() => true;

    /// <summary>Marks the skill as used, if it is ready.</summary>
    public bool checkTriggerEffect()
    {
        if (skillStatus != BookSkillByCDStatus.Stay)
            return false;

        skillStatus = BookSkillByCDStatus.Over;
        return true;
    }

    public override void enableUpdate(float dt)
    {
        if (skillStatus == BookSkillByCDStatus.Over && checkExitOver())
            (skillStatus, cooling) = (BookSkillByCDStatus.Prepare, cooldown);
        else if (skillStatus == BookSkillByCDStatus.Prepare && (cooling -= dt) <= 0)
            skillStatus = BookSkillByCDStatus.Stay;
    }
}

/// <summary>A skill with a cooldown that shows a skeleton animation on the hero.</summary>
public abstract class BookSaSkillByCD : BookSkillByCD;

public enum BookSkillByCDStatus
{
    /// <summary>The skill is cooling down.</summary>
    Prepare = 0,

    /// <summary>The skill is ready.</summary>
    Stay = 1,

    /// <summary>The skill was used; the cooldown has yet to begin.</summary>
    Over = 2,
}
