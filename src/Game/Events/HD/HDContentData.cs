namespace Game.Events;

/// <summary>The player's data for one content of an event. Each <see cref="HDSection"/> adds its members.</summary>
public sealed partial class HDContentData : UnitSimpleData<HDContentConfig>
{
    public HDData parent { get; private set; } = null!;

    public string redPointKey => $"{parent.redPointKey}Content{id}";

    public void reset(int maxStage) => EachSection(section => section.Reset(this, maxStage));

    public override Dictionary<string, object?> toCacheData()
    {
        EachSection(section => section.Save(this));
        return base.toCacheData();
    }

    internal static void EachSection(Action<HDSection> step)
    {
        foreach (var section in HDSection.All)
            step(section);
    }

    internal void BindTo(HDData data)
    {
        parent = data;
        EachSection(section => section.Bind(this));
    }

    /// <summary>Loads a child for each entry of a table, ascending by id.</summary>
    internal Dictionary<int, B> LoadTable<A, B>(Dictionary<string, object?>? saved, string key, Dictionary<int, A> table)
        where B : UnitSimpleData<A>, new()
    {
        Dictionary<int, B> children = [];
        loadUserDataByDict(saved, key, children, table);
        return children.OrderBy(static child => child.Key).ToDictionary();
    }

    protected override void Load(Dictionary<string, object?>? saved) => EachSection(section => section.Load(this, saved));
}
