namespace Game.Net;

/// <summary>The last settings from the server.</summary>
public sealed class SysLogicDataRoot : UnitSimpleData<SysLogicConfigRoot>
{
    /// <summary>Raised with the name of each module that has new values.</summary>
    public event Action<string>? onOverrideParamsChanged;

    /// <summary>Seconds between two uploads of the saved game.</summary>
    public float packUpdateInterval { get; set; }

    /// <summary>Values by module that replace those of its configuration. Null until the server has answered.</summary>
    public Dictionary<string, object?>? overrideParams { get; set; }

    /// <summary>Applies the server's answer.</summary>
    public void reload(Dictionary<string, object?>? parameters)
    {
        foreach (var (key, value) in parameters ?? [])
        {
            if (key == "packUpdateInterval" && ObjectConvert.toFloat(value) is > 0 and var interval)
                packUpdateInterval = interval;
            else if (key == "override")
                Override(value as Dictionary<string, object?>);
        }
    }

    public List<string> getAllOverrideModuleNames() => [.. overrideParams?.Keys ?? Enumerable.Empty<string>()];

    public Dictionary<string, object?>? getOverrideParams(string moduleName) => overrideParams.dictionaryValue(moduleName);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["packUpdateInterval"] = packUpdateInterval;
        cacheData["override"] = overrideParams;
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        packUpdateInterval = parameters.floatValue("packUpdateInterval");
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        packUpdateInterval = config.packUpdateInterval;
    }

    private void Override(Dictionary<string, object?>? modules)
    {
        overrideParams = modules;
        foreach (var module in getAllOverrideModuleNames())
            onOverrideParamsChanged?.Invoke(module);
    }
}
