namespace Game.Battle;

/// <summary>The data rows of all battle properties.</summary>
public sealed class BattlePropertyConfigRoot : SimpleConfigRoot<BattlePropertyConfig>
{
    /// <summary>The rows by their key.</summary>
    public Dictionary<string, BattlePropertyConfig> cons { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        cons = [];
        foreach (var config in configs.Values)
            cons[config.key] = config;
    }

    /// <summary>The row for a key. A property without a row is always 0.</summary>
    public BattlePropertyConfig GetConfig(string key)
    {
        if (!cons.TryGetValue(key, out var config))
        {
            Log.Warning($"battleProperty has no '{key}'");
            config = new BattlePropertyConfig();
            config.initialize(new Dictionary<string, object?> { ["key"] = key, ["name"] = key });
            cons[key] = config;
        }

        return config;
    }
}
