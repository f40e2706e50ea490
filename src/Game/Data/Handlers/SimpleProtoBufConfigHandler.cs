using Google.Protobuf;

namespace Game.Data;

/// <summary>The base of modules whose configuration file is a message, without player data.</summary>
public abstract class SimpleProtoBufConfigHandler<A, C> : ConfigHandler<C>
    where A : class, IMessage, new()
    where C : SimpleProtoBufConfigHandler<A, C>, new()
{
    /// <summary>Null when the file is missing or empty, unless the module has an <see cref="EmptyConfig"/>.</summary>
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
        configRoot = (ParseProtobufConfig<A>(textAsset) ?? EmptyConfig)!;
        if (configRoot != null)
            OnProtobufConfigLoaded(configRoot);
    }

    /// <summary>Takes the place of a missing or empty file.</summary>
    protected virtual A? EmptyConfig => null;

    protected virtual void OnProtobufConfigLoaded(A config) => OnProtobufConfigReloaded(config);

    protected virtual void OnProtobufConfigReloaded(A config) { }
}
