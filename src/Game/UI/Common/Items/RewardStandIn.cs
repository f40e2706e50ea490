namespace CommonUI;

/// <summary>
/// Picture, name and words for a kind of reward that has no data of its own yet: its row of the object table, if it has one.
/// </summary>
// TODO: patron cards - reloadPatron, with its days, and its case in ItemDetailInfoNode; then this record goes
internal sealed record RewardStandIn(string Picture, string Name, string Desc)
{
    private static readonly Dictionary<int, (string ObjectType, string Picture)> Kinds = new()
    {
        [SimpleRewardType.Patron] = (ObjectType.Patron, "ui://CommonUI/patronIcon1"),
    };

    public static RewardStandIn? Of(SimpleRewardConfig cfg)
    {
        if (!Kinds.TryGetValue(cfg.rewardType, out var kind))
            return null;

        var kindName = SimpleRewardType.GetRewardTypeName(cfg.rewardType);
        return ObjectDataHandler.Instance.GetObjectConfig(kind.ObjectType, cfg.rewardId) is { } row
            ? new(row.Url, LocalizedUtils.StringForKey(row.Title), LocalizedUtils.StringForKey(row.Desc))
            : new(kind.Picture, kindName, kindName);
    }
}
