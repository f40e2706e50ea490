/*
 * Supplies the small thing module that the handler and saving tests share. ThingData takes its
 * count from the configuration's start or from saved parameters, the two root classes merely bind
 * the types together, and the handler passes JSON text on to OnLoadConfig.
 */
namespace Game.Tests.Data;

/// <summary>A module as features write them: some things, and how many of each the player has.</summary>
public sealed class ThingConfig : NSConfigObject
{
    public int start { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => start = parameters.intValue("start");
}

public sealed class ThingData : UnitSimpleData<ThingConfig>
{
    public int count { get; set; }

    public bool cleaned { get; private set; }

    public override void clean() => cleaned = true;

    public override Dictionary<string, object?> toCacheData()
    {
        // Set before the base adds the id, so the saved text reads count first, then id; tests
        // compare it literally.
        cacheData.setInt("count", count);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        count = parameters.intValue("count");
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        count = config.start;
    }
}

public sealed class ThingConfigRoot : SimpleConfigRoot<ThingConfig>;

public sealed class ThingDataRoot : SimpleDataRoot<ThingConfig, ThingData, ThingConfigRoot>;

public sealed class ThingDataHandler : SimpleDataHandler<ThingConfigRoot, ThingDataRoot, ThingDataHandler>
{
    /// <summary>
    /// Static, so the choice outlasts a restart and has to be made before Configure.
    /// </summary>
    public static HandleDataType Kind { get; set; }

    public static EncryptType? Cipher { get; set; }

    public override HandleDataType handleDataType => Kind;

    /// <summary>
    /// Null leaves the choice to the base class.
    /// </summary>
    public override EncryptType encryptType => Cipher ?? base.encryptType;

    public override string module => "thing";

    public void Configure(string json) => OnLoadConfig(new TextAsset("thing.json", System.Text.Encoding.UTF8.GetBytes(json)));
}
