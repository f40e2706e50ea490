namespace Game.Battle;

/// <summary>Makes the hits for a <see cref="DamageObject"/>, and may refuse some.</summary>
public interface DamageObjectDelegate
{
    /// <summary>Asked in each frame before units are hit again.</summary>
    bool canUpdateDamage();

    /// <summary>Whether this contact may hurt.</summary>
    bool checkContact(Contact2D contact);

    bool checkContactUnit(Unit unit);

    /// <summary>Called at the first touch of a unit under <see cref="DamageType.Once"/>.</summary>
    void beginContactByOnce(Contact2D contact);

    void addDamageUnit(DamageUnitObject parameters);

    void removeDamageUnit(DamageUnitObject parameters);

    /// <summary>Called when a unit that is still touching should be hit again.</summary>
    void triggerTargetDamageByParameters(Unit unit, DamageUnitObject parameters);

    void triggerTargetDamageByContact(Unit unit, Contact2D contact);

    /// <summary>Called after units were hit again.</summary>
    void updateMultipleTimes(float dt);
}
