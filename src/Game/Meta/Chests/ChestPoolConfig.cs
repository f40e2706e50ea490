namespace Game.Meta;

/// <summary>One of the things that a draw from a chest may come to.</summary>
public sealed class ChestPoolConfig : RewardPoolConfig
{
    private const int NoLastStage = 0x7F7F7F7F;

    /// <summary>The key of the chip by which a pool of chips is described.</summary>
    public string? rewardType { get; private set; }

    /// <summary>In a "random" pool: the most there is of each reward.</summary>
    public List<int> maxCount { get; private set; } = [];

    /// <summary>Draws the kind of weapon by the player's own weights instead of from <see cref="RewardPoolConfig.weaponType"/>.</summary>
    public bool useMajorWeaponType { get; private set; }

    /// <summary>Its stickers are gold ones.</summary>
    public bool isGold { get; private set; }

    public int minStage { get; private set; }

    /// <summary>The first best stage at which it is no longer drawn.</summary>
    public int maxStage { get; private set; }

    protected override bool HasReward => type is ChestPoolType.Normal or ChestPoolType.Reset or ChestPoolType.Random;

    protected override bool IsNamedByReward => type is ChestPoolType.Normal or ChestPoolType.Reset;

    public bool isEffective(int maxStage) => minStage <= maxStage && maxStage < this.maxStage;

    /// <summary>With a rate of its own; the lists are shared.</summary>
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

    /// <summary>A multiple of what the next reset would pay.</summary>
    public const string Reset = "reset";

    /// <summary>Fixed rewards in amounts that vary.</summary>
    public const string Random = "random";
}
