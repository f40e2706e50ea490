namespace Game.Meta;

/// <summary>The names of rewards in configurations and saved data: "gold", "equipment2100", "chest201".</summary>
public static class RewardKey
{
    private const string GetResource = "getResource";

    // Order matters: "equipmentChip5" also begins with "equipment".
    private static readonly (string Prefix, int Type)[] Prefixes =
    [
        ("equipmentTryUse", SimpleRewardType.EquipmentTryUse),
        ("equipmentChip", SimpleRewardType.EquipmentChip),
        ("equipment", SimpleRewardType.Equipment),
        ("book", SimpleRewardType.Book),
        ("tech", SimpleRewardType.Tech),
        ("chest", SimpleRewardType.Chest),
        ("prop", SimpleRewardType.Prop),
        ("sticker", SimpleRewardType.Sticker),
        ("getProp", SimpleRewardType.GetProp),
        ("avatar", SimpleRewardType.Avatar),
        ("title", SimpleRewardType.Title),
        ("rankTitle", SimpleRewardType.RankTitle),
        ("vanity", SimpleRewardType.Vanity),
        ("randomVanity", SimpleRewardType.RandomVanity),
        ("patron", SimpleRewardType.Patron),
        ("bucket", SimpleRewardType.Bucket),
        ("getBucket", SimpleRewardType.GetBucket),
        ("bless", SimpleRewardType.Bless),
        ("item", SimpleRewardType.Item),
        ("ability", SimpleRewardType.Ability),
        ("baseAbility", SimpleRewardType.BaseAbility),
        ("extraAbility", SimpleRewardType.ExtraAbility),
        ("commonAbility", SimpleRewardType.CommonAbility),
        ("storeExtraAbility", SimpleRewardType.StoreExtraAbility),
        ("storeCommonAbility", SimpleRewardType.StoreCommonAbility),
    ];

    // Checked after the resources, because "weaponExpJuan" is a resource.
    private static readonly (string Prefix, int Type)[] LatePrefixes =
        [("weaponExp", SimpleRewardType.WeaponExp), ("luckyBox", SimpleRewardType.LuckyBox), (GetResource, SimpleRewardType.GetResource)];

    private static readonly Dictionary<int, string> Saved = Prefixes.Concat(LatePrefixes)
        .Where(static rule => rule.Type is not (SimpleRewardType.EquipmentTryUse or SimpleRewardType.Tech))
        .ToDictionary(static rule => rule.Type, static rule => rule.Prefix);

    /// <summary>Splits a key into type and id. The type is 0 if the key names no reward.</summary>
    public static (int Type, int Id) Read(string key)
    {
        if (ByPrefix(key, Prefixes) is { } found)
            return found;
        if (Resource.Ids.TryGetValue(key, out var id))
            return (SimpleRewardType.Resource, id);
        if (Resource.stageResourceIds.TryGetValue(key, out id))
            return (SimpleRewardType.StageResource, id);
        if (Resource.segmentResourceKeys.TryGetValue(key, out id))
            return (SimpleRewardType.SegmentResource, id);
        if (Resource.GetByMailIds.TryGetValue(key, out id))
            return (SimpleRewardType.GetResource, id);
        if (ByPrefix(key, LatePrefixes) is { } late)
            return late;
        if (BattlePropertyDataHandler.Instance.configRoot.cons.TryGetValue(key, out var property))
            return (SimpleRewardType.Property, property.id);
        return (SimpleRewardType.None, 0);
    }

    /// <summary>
    /// Whether the key names a resource, or a type with a number. Needs no configuration, so the server can use it.
    /// </summary>
    public static bool IsWellFormed(string key) => Resource.Ids.ContainsKey(key) || Resource.GetByMailIds.ContainsKey(key)
        || Prefixes.Any(rule => key.StartsWith(rule.Prefix, StringComparison.Ordinal) && int.TryParse(key[rule.Prefix.Length..], out _));

    /// <summary>The key of a reward; empty for types that are never saved.</summary>
    public static string Write(int type, int id)
    {
        if (type == SimpleRewardType.Resource)
            return Resource.Keys.GetValueOrDefault(id, "");
        return Saved.TryGetValue(type, out var prefix) ? prefix + (InRun(type) && id < 0 ? "" : id) : "";
    }

    private static (int Type, int Id)? ByPrefix(string key, (string Prefix, int Type)[] rules)
    {
        foreach (var (prefix, type) in rules)
        {
            if (!key.StartsWith(prefix, StringComparison.Ordinal))
                continue;

            var number = key[prefix.Length..];
            return (type, number == "" && InRun(type) ? -1 : ObjectConvert.toInt(number));
        }

        return null;
    }

    /// <summary>Types that exist only during a run. Their key may lack the number and then means any of them.</summary>
    private static bool InRun(int type) => type is >= SimpleRewardType.Ability and <= SimpleRewardType.Item;
}
