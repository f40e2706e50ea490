namespace Game.Core;

/// <summary>
/// Caches for a running battle, so that its frames search nothing: classes by name, methods, handler names and data files.
/// </summary>
public sealed partial class DataUtils : SingletonData<DataUtils>
{
    private readonly Dictionary<string, object?> _plistData = [];

    /// <summary>By the name of a skill: the skills that it interrupts and pauses, and those that prevent it.</summary>
    public Dictionary<string, SkillConfigObject> unitSkillConfig { get; } = [];

    /// <summary>Clears everything but the skill rules and the names of contact handlers.</summary>
    public void battleClear()
    {
        Log.Info($"methodClear.methods{_methods.Count}");
        _methods.Clear();
        Log.Info($"typeClear.types{_types.Count}");
        _types.Clear();
        Log.Info($"plistClear._plistData{_plistData.Count}");
        _plistData.Clear();
        Log.Info("dataUtils.battleClear-----------");
    }

    /// <summary>The content of a JSON file, read at most once in a battle.</summary>
    public object? getPlistData(string name)
    {
        if (_plistData.TryGetValue(name, out var data))
            return data;

        data = JsonParse.DeserializeObject<object>(FileUtils.Instance.LoadFromFile<TextAsset>(name + ".json")?.Text);
        if (data != null)
            _plistData[name] = data;
        return data;
    }

    public Dictionary<string, object?>? getDictionaryData(string name) => ObjectConvert.toDictionary(getPlistData(name));

    /// <summary>Drops the cached files, since an update may have changed them.</summary>
    public void ReadFilesAnew()
    {
        battleClear();
        unitSkillConfig.Clear();
        OnInit();
    }

    protected override void OnInit()
    {
        foreach (var (skill, rules) in getDictionaryData("UnitSkillConfig") ?? [])
        {
            try
            {
                unitSkillConfig[skill] = new SkillConfigObject(ObjectConvert.toDictionary(rules));
            }
            catch (InvalidCastException)
            {
                Log.Error($"UnitSkillConfig: {skill}: the lists hold names of skills");
            }
        }
    }
}
