namespace Game.Store;

// Perks for the store. Their changes are kept when the hero stops.

/// <summary>Sets the chance of the best pool in some chests.</summary>
public abstract class VipChestRateSkill(HashSet<int> chests) : VipSkill
{
    /// <summary>The type of the perk that raises this chest's chances, if there is one.</summary>
    public static string? TypeFor(int chestId) =>
        VipOpenChest35Q5RateSkill.OpenChestList.Contains(chestId) ? VIPSkill.OpenChest35Q5Rate
        : VipOpenChest45Q5RateSkill.OpenChestList.Contains(chestId) ? VIPSkill.OpenChest45Q5Rate
        : null;

    protected override void Apply()
    {
        foreach (var id in chests)
            mainData.chestConfigRoot.getConfig(id)?.updateFinalRate((float)skillConfig.value);
    }
}

/// <summary>For chests with three to five stars.</summary>
public sealed class VipOpenChest35Q5RateSkill() : VipChestRateSkill(OpenChestList)
{
    public static readonly HashSet<int> OpenChestList = [2, 12, 8101, 8102, 8103, 8104, 8111, 8112, 8113, 8114];
}

/// <summary>For chests with four to five stars.</summary>
public sealed class VipOpenChest45Q5RateSkill() : VipChestRateSkill(OpenChestList)
{
    public static readonly HashSet<int> OpenChestList = [2045, 3045, 8201, 8202, 8203, 8204, 8211, 8212, 8213, 8214, 6000, 400];
}

/// <summary>More purchases of the two manuals that the merchant sells.</summary>
public sealed class VipDaShuBuyJTXTCountSkill : VipSkill
{
    private static readonly int[] Items = [208, 520];

    protected override void Apply()
    {
        var items = Items.Select(mainData.storeDataRoot.datas.GetValueOrDefault).OfType<StoreItemData>();
        if (items.Count(item => item.cost.limit.setExtraCount(skillConfig.ClassName, (int)skillConfig.value)) > 0)
            mainData.saveStore();
    }
}

/// <summary>An additional key after a number of chests.</summary>
public sealed class VipOpenChestExtraKeySkill : VipSkill
{
    protected override void Apply()
    {
        var guarantees = mainData.storeDataRoot.guarantees.Values.Where(static guarantee => guarantee.config.id is not (3 or 4));
        if (guarantees.Count(guarantee => guarantee.setExtraGetTargetCount((int)skillConfig.value)) > 0)
            mainData.saveStore();
    }
}

/// <summary>Lowers the gem prices of gold chests. The value is the fraction that is still paid.</summary>
public sealed class VipOpenChestRateByGemSkill : VipSkill
{
    private static readonly int[] Items = [9, 10];

    protected override void Apply()
    {
        foreach (var id in Items)
            mainData.storeDataRoot.datas.GetValueOrDefault(id)?.updateDazeGemRate((float)skillConfig.value);
    }
}
