namespace Game.Battle.Skills;

/// <summary>What a lasting damage is measured by.</summary>
public static class DotDamageType
{
    /// <summary>The attack of the one who caused it.</summary>
    public const string DamageBase = "base";

    /// <summary>The damage of his weapon's first skill.</summary>
    public const string DamageSkill1 = "skill1";

    public const string DamageSkill2 = "skill2";
    public const string DamageSkill3 = "skill3";
}
