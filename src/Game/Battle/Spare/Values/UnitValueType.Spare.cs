/*
 * Names value types by string keys; as constants they can be used in case labels and attribute
 * arguments.
 */
namespace Game.Battle;

partial record UnitValueType
{
    public const string Defense = "defense";
    public const string PropertyValue = "propertyValue";
    public const string ARate2 = "arate2";
    public const string HitflyDamageRate = "hitflyDamageRate";
    public const string Skill1Rate = "skill1Rate";
    public const string Skill2Rate = "skill2Rate";
    public const string Skill3Rate = "skill3Rate";
}
