namespace Game.Battle;

/// <summary>Does the hurting for a <see cref="DamageObject"/>: it builds the hits, and may refuse some.</summary>
public interface DamageObjectDelegate
{
    /// <summary>Asked in each frame before units are hit again.</summary>
    bool canUpdateDamage();

    /// <summary>Whether that touch may hurt.</summary>
    bool checkContact(Contact2D contact);

    bool checkContactUnit(Unit unit);

    /// <summary>The first touch of a unit under <see cref="DamageType.Once"/>.</summary>
    void beginContactByOnce(Contact2D contact);

    void addDamageUnit(DamageUnitObject parameters);

    void removeDamageUnit(DamageUnitObject parameters);

    /// <summary>The unit still touches and is to be hit again.</summary>
    void triggerTargetDamageByParameters(Unit unit, DamageUnitObject parameters);

    void triggerTargetDamageByContact(Unit unit, Contact2D contact);

    /// <summary>After units were hit again.</summary>
    void updateMultipleTimes(float dt);
}
