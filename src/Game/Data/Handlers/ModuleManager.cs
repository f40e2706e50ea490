namespace Game.Data;

/// <summary>
/// The handlers of all modules, as listed in "module.json". They are loaded in the order of that list, so a module can use those
/// before it.
/// </summary>
public sealed class ModuleManager : ConfigHandler<ModuleManager>
{
    private const string Pack = "pack";

    private readonly Dictionary<string, IConfigHandler> _moduleConfigs = [];
    private readonly Dictionary<string, IDataHandler> _moduleDatas = [];

    /// <summary>Modules whose data is loaded from the cloud separately from the saved game.</summary>
    public List<string> pCloudModules { get; } = [];

    /// <summary>The modules with a configuration file, by name.</summary>
    public IReadOnlyDictionary<string, IConfigHandler> moduleConfigs => _moduleConfigs;

    /// <summary>The modules with player data, by name.</summary>
    public IReadOnlyDictionary<string, IDataHandler> moduleDatas => _moduleDatas;

    /// <summary>Loads the player's data into every module.</summary>
    /// <param name="serverUserData">The saved game from the server, by table. Null for a player who is new to the server.</param>
    public void ReloadGameData(Dictionary<string, object?>? serverUserData)
    {
        UserDefaultsDataHandler.Instance.ReloadUserData(null, null);
        PackDataHandler.Instance.ReloadUserData(null, null);
        var pack = PackDataHandler.Instance.dataRoot;
        var packUserData = ServerCopy.Reconcile(pack, serverUserData, _moduleDatas.Values);
        var offered = packUserData.Keys.ToArray();
        foreach (var (module, handler) in _moduleDatas)
        {
            if (module == Pack || pCloudModules.Contains(module))
                continue;

            Log.Info("ReloadGameData.item:" + module);
            handler.ReloadUserData(serverUserData, packUserData);
        }

        // A text that its module can't read must not reach the server, where it would replace a good table.
        pack.Discard(offered.Except(packUserData.Keys));
        PackDataHandler.Instance.SaveCacheData();
        if (UserDefaults.StringFromUserDefaults(CommonConfig.AppVersionKey) != Device.AppVersion)
            UserDefaults.SetStringToUserDefaults(Device.AppVersion, CommonConfig.AppVersionKey);
    }

    public void ReloadCloudData(Dictionary<string, object?>? cloudUserData)
    {
        foreach (var (module, handler) in _moduleDatas)
        {
            if (!pCloudModules.Contains(module))
                continue;

            Log.Info("ReloadCloudData.item:" + module);
            handler.ReloadUserData(cloudUserData, null);
        }
    }

    /// <summary>Deletes the current player's data from this device.</summary>
    public void DropDB()
    {
        DatabaseManager.Instance.dropDB();
        DatabaseManager.Instance.saveDB();
    }

    public override void ChangeLanguage()
    {
        foreach (var handler in _moduleDatas.Values)
            ((IConfigHandler)handler).ChangeLanguage();
        foreach (var handler in _moduleConfigs.Values)
            handler.ChangeLanguage();
        DateTimeFormatter.ChangeLanguage();
    }

    protected override void OnInit() => _configRelativeURL = "module.json";

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        _moduleConfigs.Clear();
        _moduleDatas.Clear();
        foreach (var entry in _config.dictListValue("config"))
            Register(entry);
        DatabaseManager.Instance?.registerKey([.. _moduleDatas.Keys]);
    }

    private void Register(Dictionary<string, object?>? entry)
    {
        var module = entry.stringValue("module", "");
        var hasConfig = entry.stringValue("configPath", "") != "";
        var hasTable = entry.stringValue("tableName", "") != "";
        if (hasConfig && _moduleConfigs.ContainsKey(module))
            return;

        if (hasConfig && Handler<IConfigHandler>(entry) is { } config)
            _moduleConfigs.Add(module, config);
        if (!hasTable && _moduleConfigs.GetValueOrDefault(module) is IDataHandler { tableName: not null })
            Log.Error($"module.json: '{module}' has player data, which is neither loaded nor saved without a \"tableName\"");
        if (hasTable && !_moduleDatas.ContainsKey(module) && Handler<IDataHandler>(entry) is { } data)
            _moduleDatas.Add(module, data);
    }

    /// <summary>A module without a handler is skipped, with an error in the log.</summary>
    private static H? Handler<H>(Dictionary<string, object?>? entry) where H : class
    {
        var name = entry.stringValue("class", "");
        if (ObjectConvert.getStaticProperty<object>(ClassNames.Find(name), "Instance") is H handler)
            return handler;

        Log.Error($"module.json: '{entry.stringValue("module", "")}' names '{name}', which is no {typeof(H).Name[1..]}");
        return null;
    }
}
