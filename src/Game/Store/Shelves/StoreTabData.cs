namespace Game.Store;

/// <summary>A page of shelves, with the shelf that had news last.</summary>
public sealed class StoreTabData : UnitSimpleData<StoreTabConfig>
{
    public List<StoreModuleData> moduleList { get; } = [];

    /// <summary>An index in <see cref="moduleList"/>; -1 for none.</summary>
    public int lastNewModule { get; private set; } = IC.NotFound;

    /// <inheritdoc cref="lastNewModule"/>
    public int lastRedPointModule { get; private set; } = IC.NotFound;

    public string name => LocalizedUtils.StringForKey(config.name);

    public void view() => lastNewModule = lastRedPointModule = IC.NotFound;

    internal void Link(Dictionary<int, StoreModuleData> modules)
    {
        foreach (var module in config.moduleList.Select(one => modules[one.id]))
        {
            var index = moduleList.Count;
            moduleList.Add(module);
            module.redPointStatusChangeEvent += _ => lastRedPointModule = index;
            module.newStateChangeEvent += _ => lastNewModule = index;
        }
    }
}
