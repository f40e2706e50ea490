namespace Game.Modes;

/// <summary>Techs for the offers of a run: those under "list", and those of the tech module's pools named under "pools".</summary>
public abstract class TechListConfig : NSConfigObject
{
    private List<int> ids = [];
    private List<string> pools = [];

    // Computed at first use, so that the order in which modules are loaded does not matter.
    public List<int> list => field ??= [.. ids, .. pools.SelectMany(static name => TechDataHandler.Instance.configRoot.Pools[name])];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        (ids, pools) = (parameters.intListValue("list"), parameters.stringListValue("pools"));
}
