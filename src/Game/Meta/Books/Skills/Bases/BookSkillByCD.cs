namespace Game.Battle;

/// <summary>Acts once, and is ready again after its cooldown.</summary>
public abstract class BookSkillByCD : BookSaSkill
{
    private float cooling;

    /// <summary>One of <see cref="BookSkillByCDStatus"/>.</summary>
    public int skillStatus { get; private set; } = BookSkillByCDStatus.Stay;

    /// <summary>Seconds.</summary>
    public virtual float cooldown => BookConfig.aCooldown;

    /// <summary>Whether the cooldown may begin after a use.</summary>
    public virtual bool checkExitOver() => true;

    /// <summary>Uses the skill up, if it is ready.</summary>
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

/// <summary>A skill with a cooldown that makes use of its figure.</summary>
public abstract class BookSaSkillByCD : BookSkillByCD;

public static class BookSkillByCDStatus
{
    /// <summary>Cooling down.</summary>
    public const int Prepare = 0;

    /// <summary>Ready.</summary>
    public const int Stay = 1;

    /// <summary>Used.</summary>
    public const int Over = 2;
}
