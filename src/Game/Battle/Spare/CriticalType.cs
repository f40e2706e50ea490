namespace Game.Battle;

/// <summary>Why an attack is critical, see <see cref="CriticalAttackData"/>.</summary>
public static class CriticalType
{
    /// <summary>A critical attack was in store.</summary>
    public const int Count = 0;

    public const int Fangtian = 1;

    /// <summary>A draw succeeded, which takes place every so many attacks.</summary>
    public const int Probability = 2;

    /// <summary>The attacker's state makes it critical.</summary>
    public const int Attack = 3;
}
