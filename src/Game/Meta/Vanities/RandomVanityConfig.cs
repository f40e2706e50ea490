namespace Game.Meta;

/// <summary>A reward that gives a random costume.</summary>
public sealed class RandomVanityConfig : NSConfigObject
{
    public string? name { get; private set; }

    public string? desc { get; private set; }

    public string? icon { get; private set; }

    public int quality { get; private set; }

    /// <summary>The costumes to draw from.</summary>
    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
        desc = parameters.stringValue("desc", null);
        icon = parameters.stringValue("icon", null);
        quality = parameters.intValue("quality");
        reward = parameters.objectValueByDict<SimpleRewardListConfig>("reward");
    }
}

public sealed class RandomVanityConfigRoot : SimpleConfigRoot<RandomVanityConfig>;

public sealed class RandomVanityData : UnitSimpleData<RandomVanityConfig>
{
    public string name => LocalizedUtils.StringForKey(config.name);

    public string desc => LocalizedUtils.StringForKey(config.desc);
}

public sealed class RandomVanityDataRoot : SimpleDataRoot<RandomVanityConfig, RandomVanityData, RandomVanityConfigRoot>;
