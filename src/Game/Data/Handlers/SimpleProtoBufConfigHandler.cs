using Google.Protobuf;

namespace Game.Data;

/// <summary>The base of modules whose configuration file is a message, without player data.</summary>
public abstract class SimpleProtoBufConfigHandler<A, C> : ConfigHandler<C>
    where A : class, IMessage, new()
    where C : SimpleProtoBufConfigHandler<A, C>, new()
{
    /// <summary>Null when the file is missing or empty.</summary>
    public A configRoot { get; protected set; } = null!;

    /// <summary>The file's name.</summary>
    public virtual string module => "";

    protected override void OnInit()
    {
        _configRelativeURL = module + ".bytes";
        isProtobuf = true;
    }

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot = ParseProtobufConfig<A>(textAsset)!;
        if (configRoot != null)
            OnProtobufConfigLoaded(configRoot);
    }

    protected virtual void OnProtobufConfigLoaded(A config) => OnProtobufConfigReloaded(config);

    protected virtual void OnProtobufConfigReloaded(A config) { }
}
