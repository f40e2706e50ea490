namespace Game.Battle;

/// <summary>Whom a search for targets passes over.</summary>
public sealed class IgnoreObject(
    bool ignoreAir = false, bool ignoreCanBeFind = false, bool ignoreDirection = false, bool ignoreCanBeAttack = false,
    int selectType = IgnoreObject.SelectBossFirst)
{
    public const int SelectNormal = 0;
    public const int SelectBossFirst = 1;

    public static readonly IgnoreObject Default = new();
    public static readonly IgnoreObject DefaultNormal = new(selectType: SelectNormal);

    /// <summary>Passes over those in the air. Unlike the other flags, this one narrows the search.</summary>
    public bool ignoreAir { get; set; } = ignoreAir;

    /// <summary>Takes those as well who can't be found.</summary>
    public bool ignoreCanBeFind { get; set; } = ignoreCanBeFind;

    /// <summary>Takes those on both sides.</summary>
    public bool ignoreDirection { get; set; } = ignoreDirection;

    /// <summary>Takes those as well who can't be attacked.</summary>
    public bool ignoreCanBeAttack { get; set; } = ignoreCanBeAttack;

    public List<Unit>? ignoreUnits { get; set; }

    public int selectType { get; set; } = selectType;
}
