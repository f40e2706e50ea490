namespace Game.Meta;

/// <summary>One of the possible results of a draw from a chest.</summary>
public sealed partial class ChestPoolConfig : RewardPoolConfig
{
    private const int NoLastStage = 0x7F7F7F7F;

    /// <summary>The chip by which a pool of chips is described.</summary>
    [Read] public string? rewardType { get; private set; }

    /// <summary>For a "random" pool: the highest amount of each reward.</summary>
    [Read] public List<int> maxCount { get; private set; } = [];

    /// <summary>Draws the weapon type by the player's own weights, not from <see cref="RewardPoolConfig.weaponType"/>.</summary>
    [Read] public bool useMajorWeaponType { get; private set; }

    /// <summary>For a pool of stickers: whether they are gold.</summary>
    [Read] public bool isGold { get; private set; }

    [Read] public int minStage { get; private set; }

    /// <summary>From this highest stage on, the pool is no longer drawn.</summary>
    [Read] public int maxStage { get; private set; } = NoLastStage;

    protected override bool HasReward => type is ChestPoolType.Normal or ChestPoolType.Reset or ChestPoolType.Random;

    protected override bool IsNamedByReward => type is ChestPoolType.Normal or ChestPoolType.Reset;

    public bool isEffective(int maxStage) => minStage <= maxStage && maxStage < this.maxStage;

    /// <summary>A copy with a rate of its own. Lists are shared with the original.</summary>
    public new ChestPoolConfig copy() => (ChestPoolConfig)MemberwiseClone();
}

public static class ChestPoolType
{
    public const string Normal = "normal";
    public const string Equipment = "equipment";
    public const string EquipmentChip = "equipmentChip";
    public const string Sticker = "sticker";

    /// <summary>A multiple of what the next reset would give.</summary>
    public const string Reset = "reset";

    /// <summary>Fixed rewards with random amounts.</summary>
    public const string Random = "random";
}
