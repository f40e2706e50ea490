/*
 * Each book overrides property to name what it raises, and the base class does the rest. Those
 * that override saName choose a skeleton by its plain name; these are the same names that BookAura
 * holds as Might, Keen and Art, so a renamed skeleton must be changed in both places. BookSkill24
 * keeps the base's saName.
 */
namespace Game.Battle;

// The books that every player starts with and that only hold a property.

public sealed class BookSkill9 : BookPropertySkill
{
    public override string property => BattleProperty.NormalDamageRate;

    public override string saName => "eft_skill_24";
}

public sealed class BookSkill13 : BookPropertySkill
{
    public override string property => BattleProperty.AttackRate;

    public override string saName => "eft_skill_24";
}

public sealed class BookSkill24 : BookPropertySkill
{
    public override string property => BattleProperty.HealthRate;
}

public sealed class BookSkill57 : BookPropertySkill
{
    public override string property => BattleProperty.Skill1DamageRate;

    public override string saName => "eft_skill_66";
}

public sealed class BookSkill58 : BookPropertySkill
{
    public override string property => BattleProperty.Skill2DamageRate;

    public override string saName => "eft_skill_66";
}

public sealed class BookSkill59 : BookPropertySkill
{
    public override string property => BattleProperty.Skill3DamageRate;

    public override string saName => "eft_skill_66";
}

public sealed class BookSkill137 : BookPropertySkill
{
    public override string property => BattleProperty.CritChance;

    public override string saName => "eft_skill_49";

    public override void addProperty()
    {
        // The base call sets the critical chance; the critical damage is a second property, read
        // from aMul, which doesn't depend on the book's level.
        base.addProperty();
        SetPlainProperty(BattleProperty.CritDamageRate, BookConfig.aMul);
    }
}
