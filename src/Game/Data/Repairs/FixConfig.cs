namespace Game.Data;

/// <summary>A repair that is run once for each player's save.</summary>
public sealed class FixConfig : NSConfigObject
{
    /// <summary>One of <see cref="FixVersion"/>.</summary>
    public string? version { get; private set; }

    /// <summary>The whole entry, for parameters of a single repair.</summary>
    public Dictionary<string, object?>? param { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        version = parameters.stringValue("version", null);
        param = parameters;
    }
}
