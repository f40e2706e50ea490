namespace Game.Meta;

/// <summary>All costumes.</summary>
public sealed class VanityConfigRoot : SimpleConfigRoot<VanityConfig>
{
    public Dictionary<int, VanityCapConfig> caps { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        caps = parameters.objectDictValueByDict<VanityCapConfig>("cap");
        configList.ForEach(costume => costume.reload(this));
    }
}
