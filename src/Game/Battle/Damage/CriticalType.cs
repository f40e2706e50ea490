namespace Game.Battle;

/// <summary>What makes an attack a critical one, see <see cref="CriticalAttackData"/>.</summary>
public static class CriticalType
{
    /// <summary>One that was saved up.</summary>
    public const int Count = 0;

    public const int Fangtian = 1;

    /// <summary>A draw, every so many attacks.</summary>
    public const int Probability = 2;

    /// <summary>The state of the attacker.</summary>
    public const int Attack = 3;
}
