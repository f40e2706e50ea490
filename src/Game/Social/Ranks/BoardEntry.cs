using Messages;

namespace Game.Social;

/// <summary>The steps of an entry. The running period only uses the first two, the finished one all others.</summary>
public enum RankSelfDataStatus
{
    None = 0,
    Upload = 1, // the server doesn't have the score yet
    NeedGetReward = 2,
    NeedClaimReward = 3,
    NeedAckReward = 4, // paid, but the server doesn't know it yet
    AckComplete = 5,
    PrepareClaimReward = 6, // the settlement has been asked for
}

/// <summary>The player's own entry on any board, for one period.</summary>
public abstract partial class BoardEntry<C> : UnitSimpleData<C>
{
    /// <summary>His place; 0 for none.</summary>
    [Saved] public int no { get; set; }

    [Saved] public double count { get; set; }

    /// <summary>In server seconds.</summary>
    [Saved] public int deadline { get; set; }

    [Saved] public int period { get; set; }

    [Saved] public RankSelfDataStatus status { get; set; }

    /// <summary>The rewards of a finished period.</summary>
    public SimpleRewardListConfig rewards { get; set; } = [];

    /// <summary>His equipment when he achieved the score.</summary>
    public List<RankEquipmentQuery> equipments { get; private set; } = [];

    /// <summary>Data for his card: see <see cref="RankPlayerStats"/>.</summary>
    public string text { get; set; } = "";

    /// <summary>Replaces the previous equipment.</summary>
    public void addEquipment(IEnumerable<RankEquipmentQuery>? es) => equipments = [.. es ?? []];

    public virtual RankSetQuery ToQuery() => new() { Count = count, Equipments = { equipments }, Text = text };

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["text"] = text;
        cacheData.setReward("reward", rewards);
        cacheData["es"] = equipments.ConvertAll(static object? (piece) => new Dictionary<string, object?>
        {
            ["id"] = piece.Id,
            ["t"] = piece.Type,
            ["l"] = piece.Level,
            ["q"] = piece.Quality,
        });
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        text = parameters.stringValue("text", "")!;
        rewards = new SimpleRewardListConfig(parameters.dictionaryValue("reward"));
        equipments = parameters.dictListValue("es").ConvertAll(static piece => new RankEquipmentQuery
        {
            Id = piece.intValue("id"),
            Type = piece.intValue("t"),
            Level = piece.intValue("l"),
            Quality = piece.intValue("q"),
        });
    }
}
