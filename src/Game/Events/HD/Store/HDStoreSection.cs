namespace Game.Events;

/// <summary>Packs of the store that a content sells on a tab of its own.</summary>
public sealed class HDStoreSection : HDSection
{
    public override string Module => HDModule.Store;

    public override void Read(HDContentConfig config, Dictionary<string, object?>? parameters) =>
        config.storePackList = parameters.intListValue("storePackList") ?? [];

    public override EventPage MakePage(HDData data) => HDCommonUI.EventStoreNode.Selling(data.currData!.config.storePackList);
}

partial class HDContentConfig
{
    /// <summary>Ids of store items.</summary>
    public List<int> storePackList { get; internal set; } = [];
}
