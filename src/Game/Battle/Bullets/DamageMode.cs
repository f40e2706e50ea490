namespace Game.Battle;

/// <summary>What does the damage of a hit.</summary>
public enum DamageMode
{
    /// <summary>The bullet does the damage.</summary>
    None,

    /// <summary>The equipment skill that fired the bullet does the damage.</summary>
    ByESkill,
}
