namespace Game.Data;

/// <summary>A module with a JSON configuration file and no player data. The handler names the module; the rest happens here.</summary>
public abstract class SimpleConfigHandler<A, C> : ConfigHandler<C>
    where A : NSObject, new()
    where C : SimpleConfigHandler<A, C>, new()
{
    /// <summary>A new one with every load.</summary>
    public virtual A configRoot { get; protected set; } = null!;

    /// <summary>Names the file and, where the module has one, the player's table.</summary>
    public virtual string module => "";

    /// <summary>For tests: takes what the file would say.</summary>
    internal void Use(Dictionary<string, object?> config)
    {
        configRoot = new A();
        configRoot.initialize(config);
    }

    protected override void OnInit() => _configRelativeURL = module + ".json";

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        if (isProtobuf)
            return;

        configRoot = new A();
        configRoot.initialize(_config);
    }
}
