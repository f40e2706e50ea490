namespace Game.Battle;

/// <summary>Who does the damage of a hit.</summary>
public enum DamageMode
{
    /// <summary>The bullet.</summary>
    None,

    /// <summary>The skill of the equipment that fired it.</summary>
    ByESkill,
}
