namespace Game.Battle;

/// <summary>What damage over time is calculated from.</summary>
public static class DotDamageType
{
    /// <summary>The attack of the unit that caused it.</summary>
    public const string DamageBase = "base";

    /// <summary>The damage of the first skill of that unit's weapon.</summary>
    public const string DamageSkill1 = "skill1";

    public const string DamageSkill2 = "skill2";
    public const string DamageSkill3 = "skill3";

    /// <summary>The names that players see.</summary>
    public static readonly IReadOnlyDictionary<string, Func<string>> Types = new Dictionary<string, Func<string>>
    {
        [DamageBase] = static () => LocalizedUtils.StringForKey("攻击力"),
        [DamageSkill1] = static () => LocalizedUtils.StringForKey("技能1"),
        [DamageSkill2] = static () => LocalizedUtils.StringForKey("技能2"),
        [DamageSkill3] = static () => LocalizedUtils.StringForKey("技能3"),
    };
}
