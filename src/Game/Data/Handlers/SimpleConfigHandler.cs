namespace Game.Data;

/// <summary>The base of modules with a JSON configuration file and no player data. A subclass only names the module.</summary>
public abstract class SimpleConfigHandler<A, C> : ConfigHandler<C>
    where A : NSObject, new()
    where C : SimpleConfigHandler<A, C>, new()
{
    /// <summary>Every load creates a new one.</summary>
    public virtual A configRoot { get; protected set; } = null!;

    /// <summary>The name of the file and, where the module has one, of the player's table.</summary>
    public virtual string module => "";

    /// <summary>For tests: uses this instead of the file's content.</summary>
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
