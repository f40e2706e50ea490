namespace Game.Data;

/// <summary>A repair that is run once for each player's save.</summary>
public sealed partial class FixConfig : NSConfigObject
{
    /// <summary>One of <see cref="FixVersion"/>.</summary>
    [Read] public string? version { get; private set; }

    /// <summary>The whole entry, for parameters of a single repair.</summary>
    public Dictionary<string, object?>? param { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => param = parameters;
}
