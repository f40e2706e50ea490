namespace Game.Battle;

/// <summary>A filter for searches for targets.</summary>
public sealed class IgnoreObject(
    bool ignoreAir = false, bool ignoreCanBeFind = false, bool ignoreDirection = false, bool ignoreCanBeAttack = false,
    int selectType = IgnoreObject.SelectBossFirst)
{
    public const int SelectNormal = 0;
    public const int SelectBossFirst = 1;

    public static readonly IgnoreObject Default = new();
    public static readonly IgnoreObject DefaultNormal = new(selectType: SelectNormal);

    /// <summary>Leaves out units in the air. Unlike the other flags, this one makes the search narrower.</summary>
    public bool ignoreAir { get; set; } = ignoreAir;

    /// <summary>Also returns units that cannot be found at the moment.</summary>
    public bool ignoreCanBeFind { get; set; } = ignoreCanBeFind;

    /// <summary>Returns units on both sides.</summary>
    public bool ignoreDirection { get; set; } = ignoreDirection;

    /// <summary>Also returns units that cannot be attacked at the moment.</summary>
    public bool ignoreCanBeAttack { get; set; } = ignoreCanBeAttack;

    public List<Unit>? ignoreUnits { get; set; }

    public int selectType { get; set; } = selectType;
}
