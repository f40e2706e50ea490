namespace Game.Meta;

/// <summary>One of the possible results of a draw from a chest.</summary>
public sealed class ChestPoolConfig : RewardPoolConfig
{
    private const int NoLastStage = 0x7F7F7F7F;

    /// <summary>The chip by which a pool of chips is described.</summary>
    public string? rewardType { get; private set; }

    /// <summary>For a "random" pool: the highest amount of each reward.</summary>
    public List<int> maxCount { get; private set; } = [];

    /// <summary>Draws the weapon type by the player's own weights, not from <see cref="RewardPoolConfig.weaponType"/>.</summary>
    public bool useMajorWeaponType { get; private set; }

    /// <summary>For a pool of stickers: whether they are gold.</summary>
    public bool isGold { get; private set; }

    public int minStage { get; private set; }

    /// <summary>From this highest stage on, the pool is no longer drawn.</summary>
    public int maxStage { get; private set; }

    protected override bool HasReward => type is ChestPoolType.Normal or ChestPoolType.Reset or ChestPoolType.Random;

    protected override bool IsNamedByReward => type is ChestPoolType.Normal or ChestPoolType.Reset;

    public bool isEffective(int maxStage) => minStage <= maxStage && maxStage < this.maxStage;

    /// <summary>A copy with a rate of its own. Lists are shared with the original.</summary>
    public new ChestPoolConfig copy() => (ChestPoolConfig)MemberwiseClone();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rewardType = parameters.stringValue("rewardType", null);
        maxCount = parameters.intListValue("maxCount");
        useMajorWeaponType = parameters.boolValue("useMajorWeaponType");
        isGold = parameters.boolValue("isGold");
        minStage = parameters.intValue("minStage");
        maxStage = parameters.intValue("maxStage", NoLastStage);
    }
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
