namespace Game.Battle;

/// <summary>A data row whose subclasses save whatever they need.</summary>
public class UnitCacheData : NSConfigObject
{
    public Dictionary<string, object?> cacheData { get; protected set; } = null!;

    public override void init()
    {
        base.init();
        initialize();
    }

    public virtual void initialize() => cacheData = [];

    public virtual Dictionary<string, object?> toCacheData() => cacheData;
}
