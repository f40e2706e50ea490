/*
 * Describes rewards that draw one of several costumes: the config holds the fields as read, the
 * data class adds localized texts, and the two root classes tie both to the generic loading code.
 */
namespace Game.Meta;

/// <summary>A reward that gives a random costume.</summary>
public sealed partial class RandomVanityConfig : NSConfigObject
{
    [Read] public string? name { get; private set; }

    [Read] public string? desc { get; private set; }

    [Read] public string? icon { get; private set; }

    [Read] public int quality { get; private set; }

    /// <summary>The costumes to draw from.</summary>
    [Read] public SimpleRewardListConfig reward { get; private set; } = [];
}

public sealed class RandomVanityConfigRoot : SimpleConfigRoot<RandomVanityConfig>;

public sealed class RandomVanityData : UnitSimpleData<RandomVanityConfig>
{
    /// <summary>
    /// The config holds a key, not the text; it is looked up on each read.
    /// </summary>
    public string name => LocalizedUtils.StringForKey(config.name);

    public string desc => LocalizedUtils.StringForKey(config.desc);
}

public sealed class RandomVanityDataRoot : SimpleDataRoot<RandomVanityConfig, RandomVanityData, RandomVanityConfigRoot>;
