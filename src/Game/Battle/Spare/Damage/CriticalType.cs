namespace Game.Battle;

/// <summary>Why an attack is critical, see <see cref="CriticalAttackData"/>.</summary>
public enum CriticalType
{
    /// <summary>A critical attack was in store.</summary>
    Count = 0,

    Fangtian = 1,

    /// <summary>A draw succeeded, which takes place every so many attacks.</summary>
    Probability = 2,

    /// <summary>The attacker's state makes it critical.</summary>
    Attack = 3,
}
