using Google.Protobuf;

namespace Game.Data;

/// <summary>The base of modules whose configuration file is a message, with player data. The player's table is JSON as everywhere.</summary>
public abstract class SimpleProtoBufDataHandler<A, B, C> : UnitDataHandler<A, B, C>
    where A : class, IMessage, new()
    where B : UnitSimpleData<A>, new()
    where C : SimpleProtoBufDataHandler<A, B, C>, new()
{
    /// <summary>Null when the file is missing or empty, unless the module has an <see cref="EmptyConfig"/>.</summary>
    public A configRoot { get; set; } = null!;

    private protected override A ConfigOfData => configRoot ?? new A();

    protected override void OnInit()
    {
        _configRelativeURL = module + ".bytes";
        _tableName = module;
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
