namespace Game.Meta;

/// <summary>
/// The player's settings, which go with his game. Only differences from the defaults are saved. The setters return whether the value has changed
/// and must be saved.
/// </summary>
public sealed partial class SettingData : UnitSimpleData<SettingConfig>
{
    /// <summary>Settings that are off at first. They are saved under these names.</summary>
    private static readonly string[] FlagNames =
        [nameof(noTrialMonthPackPop), nameof(noEduPackPop), nameof(skipKFQD2Anim), nameof(skipCircleHDAnim)];

    private Dictionary<string, BoolSettingSingleData> flags = null!;

    /// <summary>Whether battles pause while a window is open.</summary>
    public bool autoPause { get; private set; }

    public bool powerSaving { get; private set; }

    /// <summary>Auto-attack: 0 makes the hero avoid warning areas, 1 makes him ignore them.</summary>
    public int aiType { get; private set; }

    /// <summary>Whether the player has read the warning about ignoring warning areas.</summary>
    [Saved("va")] public bool viewedAIType { get; private set; }

    /// <summary>Whether battles run at double speed.</summary>
    [Saved("su")] public bool speedup { get; private set; }

    /// <summary>Whether the hero switches weapons by himself.</summary>
    public bool autoToggleWeapon { get; private set; }

    /// <summary>Whether auto-attack prefers bosses.</summary>
    [Saved("aab")] public bool autoAttackBoss { get; private set; } = true;

    public BoolSettingSingleData noTrialMonthPackPop => flags[nameof(noTrialMonthPackPop)];

    /// <summary>Whether the offer of the learning pack no longer opens by itself.</summary>
    public BoolSettingSingleData noEduPackPop => flags[nameof(noEduPackPop)];

    public BoolSettingSingleData skipKFQD2Anim => flags[nameof(skipKFQD2Anim)];

    public BoolSettingSingleData skipCircleHDAnim => flags[nameof(skipCircleHDAnim)];

    public override void initialize()
    {
        base.initialize();
        flags = FlagNames.ToDictionary(static name => name, static _ => new BoolSettingSingleData());
    }

    public bool setAutoPause(bool value) => Change(autoPause, autoPause = value);

    public bool setPowerSaving(bool value) => Change(powerSaving, powerSaving = value);

    public bool setAIType(int value) => Change(aiType, aiType = value);

    public bool setAutoToggleWeapon(bool value) => Change(autoToggleWeapon, autoToggleWeapon = value);

    public bool setAutoAttackBoss(bool value) => Change(autoAttackBoss, autoAttackBoss = value);

    public bool setSpeedup(bool value) => Change(speedup, speedup = value);

    public bool viewAIType() => Change(viewedAIType, viewedAIType = true);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setBool("autoPause", autoPause, config.autoPause);
        cacheData.setBool("ps", powerSaving, config.powerSaving);
        cacheData.setInt("at", aiType, config.aiType);
        cacheData.setBool("atw", autoToggleWeapon, config.autoToggleWeapon);
        foreach (var (name, flag) in flags)
            cacheData[name] = flag.toCacheData();
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        autoPause = config.autoPause;
        powerSaving = config.powerSaving;
        aiType = config.aiType;
        autoToggleWeapon = false;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        autoPause = parameters.boolValue("autoPause", config.autoPause);
        powerSaving = parameters.boolValue("ps", config.powerSaving);
        aiType = parameters.intValue("at", config.aiType);
        autoToggleWeapon = parameters.boolValue("atw", config.autoToggleWeapon);
        foreach (var (name, flag) in flags)
            flag.reloadByData(parameters.dictionaryValue(name));
    }

    private static bool Change<T>(T before, T after) where T : struct => !before.Equals(after);
}
