namespace Game.Events;

/// <summary>The rewards of an event, as <see cref="PointEventData{TConfig}"/> loads them with its own fields.</summary>
public interface IRewardTable<TConfig>
{
    void Clear();

    /// <param name="saved">Null for a new player.</param>
    void Load(UnitSimpleData<TConfig> data, Dictionary<string, object?>? saved);
}

/// <summary>The player's rewards in an event, one for each entry of a table in the event's configuration.</summary>
/// <param name="entries">Returns that table.</param>
public sealed class RewardTable<TConfig, C, R>(Func<TConfig, Dictionary<int, C>> entries) : IRewardTable<TConfig>
    where R : UnitSimpleData<C>, new()
{
    private const string Key = "reward";

    public Dictionary<int, R> ById { get; private set; } = [];

    /// <summary>Ascending by id.</summary>
    public List<R> List { get; private set; } = [];

    public void Clear() => ById = [];

    public void Load(UnitSimpleData<TConfig> data, Dictionary<string, object?>? saved)
    {
        data.loadUserDataByDict(saved, Key, ById, entries(data.config));
        List = ById.ById();
    }
}
