namespace Game.Net;

/// <summary>What the server has said last.</summary>
public sealed class SysLogicDataRoot : UnitSimpleData<SysLogicConfigRoot>
{
    /// <summary>Gets the name of each module that has new values.</summary>
    public event Action<string>? onOverrideParamsChanged;

    /// <summary>Seconds between two uploads of what was saved.</summary>
    public float packUpdateInterval { get; set; }

    /// <summary>By module, values in place of those in its configuration. None until the server has answered.</summary>
    public Dictionary<string, object?>? overrideParams { get; set; }

    /// <summary>Takes over what the server sent.</summary>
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
