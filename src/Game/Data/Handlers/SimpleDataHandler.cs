namespace Game.Data;

/// <summary>
/// The base of modules with a JSON configuration file and player data. A subclass only names the module and its two roots.
/// </summary>
public abstract partial class SimpleDataHandler<A, B, C> : UnitDataHandler<A, B, C>
    where A : NSObject, new()
    where B : UnitSimpleData<A>, new()
    where C : SimpleDataHandler<A, B, C>, new()
{
    /// <summary>Every load creates a new one.</summary>
    public virtual A configRoot { get; protected set; } = null!;

    private protected override A ConfigOfData => configRoot;

    protected override void OnInit()
    {
        _configRelativeURL = module + ".json";
        _tableName = module;
    }

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        if (isProtobuf)
            return;

        configRoot = new A();
        configRoot.initialize(_config);
    }
}
