namespace Game.Meta;

/// <summary>Draws the content of chests for one player. Uses no saved data, so the server can draw by the same rules.</summary>
/// <param name="equipment">All equipment.</param>
/// <param name="maxStage">The player's highest stage.</param>
/// <param name="majorWeights">The weights of weapon types, from <see cref="ChestDataRoot.WeightsFor"/>.</param>
public sealed class ChestOpener(List<EquipmentConfig> equipment, int maxStage, List<SimpleWeightObj<int>> majorWeights)
{
    /// <summary>Returns the pools of a chest with the player's odds.</summary>
    public Func<ChestConfig, List<ChestPoolConfig>> PoolsOf { get; init; } = chest => chest.PoolsAt(maxStage);

    /// <summary>Returns what the player's next reset would give.</summary>
    public Func<SimpleRewardListConfig> ResetReward { get; init; } = static () => [];

    /// <summary>Returns the id of a random sticker of a quality, gold or not; null if there is none.</summary>
    public Func<int, bool, int?> RandomSticker { get; init; } = static (_, _) => null;

    /// <summary>Opens a chest. A draw without a result is logged and left out; the others count.</summary>
    public SimpleRewardListConfig Open(ChestConfig chest)
    {
        var found = chest.certainChestConfig == null ? [] : Open(chest.certainChestConfig);
        var pools = PoolsOf(chest).FindAll(pool => pool.isEffective(maxStage));
        for (var left = chest.count - (chest.certainChestConfig?.count ?? 0); left > 0; left--)
        {
            foreach (var one in pools.Count == 0 ? [null] : Draw(pools.getRandomOneByWeight()!))
            {
                if (one == null)
                {
                    Log.Error($"a draw from chest {chest.id} has no outcome at stage {maxStage}");
                    continue;
                }

                one.sourceChestId = chest.id;
                found.add(one);
            }
        }

        return found;
    }

    public EquipmentConfig? getEquipmentByChestPool(ChestPoolConfig pool) =>
        getEquipmentByChestPool1(pool) ?? getEquipmentByChestPool2(pool);

    /// <summary>Whether every draw from the pool finds equipment.</summary>
    public bool AlwaysFindsEquipment(ChestPoolConfig pool)
    {
        var weapons = Weights(pool).ConvertAll(static weapon => weapon.value);
        var fallback = pool.equipmentType.Any(type => pool.quality.Any(quality =>
            weapons.Any(weapon => Listed(type, quality, weapon).Count > 0)));
        return fallback || pool.equipmentType.DefaultIfEmpty().All(type => pool.quality.DefaultIfEmpty().All(quality =>
            weapons.DefaultIfEmpty(WeaponCategory.All).All(weapon => Fitting(type, quality, weapon).Count > 0)));
    }

    private static bool GoesWith(EquipmentConfig piece, int weapon) =>
        weapon == WeaponCategory.All || piece.isMaterial ||
        weapon == (piece.isWeapon ? piece.weaponType : WeaponCategory.GetWeaponByKeyZh(piece.caps.FirstOrDefault()?.keyZh)?.id);

    private static IEnumerable<T> InRandomOrder<T>(List<T> items)
    {
        for (var left = items.ToList(); left.Count > 0;)
            yield return left.getRandomOneByRemove()!;
    }

    private static IEnumerable<int> InOrderOfLuck(List<SimpleWeightObj<int>> left)
    {
        while (left.Count > 0)
            yield return left.getRandomOneByWeightRemove()!.value;
    }

    /// <returns>Null for equipment or a sticker that doesn't exist.</returns>
    private IEnumerable<SimpleRewardConfig?> Draw(ChestPoolConfig pool) => pool.type switch
    {
        ChestPoolType.Normal => pool.reward.deepCopy(),
        ChestPoolType.Sticker => Enumerable.Range(0, pool.count).Select(_ => DrawSticker(pool)),
        ChestPoolType.Equipment => Enumerable.Range(0, pool.count).Select(_ => DrawPiece(pool, SimpleRewardType.Equipment, 1)),
        ChestPoolType.EquipmentChip => [DrawPiece(pool, SimpleRewardType.EquipmentChip, pool.count)],
        ChestPoolType.Reset => DrawSharesOfReset(pool),
        ChestPoolType.Random => pool.reward.Select((least, i) =>
            new SimpleRewardConfig(least.rewardType, least.rewardId, IC.GetRandom((int)Math.Round(least.count), pool.maxCount[i]))),
        _ => [],
    };

    private SimpleRewardConfig? DrawSticker(ChestPoolConfig pool) =>
        RandomSticker(pool.quality.getRandomOne(), pool.isGold) is { } id ? new(SimpleRewardType.Sticker, id, 1) : null;

    private SimpleRewardConfig? DrawPiece(ChestPoolConfig pool, int rewardType, int count) =>
        getEquipmentByChestPool(pool) is { } piece ? new(rewardType, piece.id, count) : null;

    private IEnumerable<SimpleRewardConfig> DrawSharesOfReset(ChestPoolConfig pool)
    {
        var reset = ResetReward();
        foreach (var share in pool.reward)
        {
            if (reset.FirstOrDefault(one => one.rewardType == share.rewardType && one.rewardId == share.rewardId) is { } paid)
                yield return share * Math.Round(paid.count);
        }
    }

    private EquipmentConfig? getEquipmentByChestPool1(ChestPoolConfig pool)
    {
        var (type, quality) = (pool.equipmentType.getRandomOne(), pool.quality.getRandomOne());
        var weapon = Weights(pool) is { Count: > 0 } weights ? weights.getRandomOneByWeight()!.value : WeaponCategory.All;
        return Fitting(type, quality, weapon).getRandomOne();
    }

    /// <summary>Tries all combinations of the pool. Compares gear by the weapon type under which it is listed.</summary>
    private EquipmentConfig? getEquipmentByChestPool2(ChestPoolConfig pool) => (
        from type in InRandomOrder(pool.equipmentType)
        from quality in InRandomOrder(pool.quality)
        from weapon in InOrderOfLuck(Weights(pool))
        select Listed(type, quality, weapon).getRandomOne()).FirstOrDefault(static piece => piece != null);

    private List<SimpleWeightObj<int>> Weights(ChestPoolConfig pool) =>
        pool.useMajorWeaponType ? [.. majorWeights] : pool.weaponType.ConvertAll(static weapon => new SimpleWeightObj<int>(weapon));

    private List<EquipmentConfig> Fitting(int type, int quality, int weapon) =>
        equipment.FindAll(piece => piece.type == type && piece.quality.id == quality && GoesWith(piece, weapon));

    private List<EquipmentConfig> Listed(int type, int quality, int weapon) =>
        equipment.FindAll(piece => piece.type == type && piece.quality.id == quality && piece.showWeaponCategory == weapon);
}
