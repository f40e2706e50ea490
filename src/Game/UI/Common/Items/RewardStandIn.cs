namespace CommonUI;

/// <summary>
/// Picture, name and words for a kind of reward that has no data of its own yet: its row of the object table, if it has one.
/// </summary>
// TODO: profile - reloadAvatar, reloadTitle, reloadRankTitle, and the title's page of ItemInfoWindow; patron cards - reloadPatron, with
// its days. Each also writes its case in ItemDetailInfoNode and deletes its row here.
internal sealed record RewardStandIn(string Picture, string Name, string Desc)
{
    private static readonly Dictionary<int, (string ObjectType, string Picture)> Kinds = new()
    {
        [SimpleRewardType.Avatar] = ("avatar", "ui://CommonUI/portrait1"),
        [SimpleRewardType.Title] = ("title", "ui://CommonUI/TrophyIcon"),
        [SimpleRewardType.RankTitle] = ("title", "ui://CommonUI/TrophyIcon"),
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
