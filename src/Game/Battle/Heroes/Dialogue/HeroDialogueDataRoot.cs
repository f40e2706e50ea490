namespace Game.Battle;

/// <summary>The number of lines that the hero has said on each occasion.</summary>
public sealed class HeroDialogueDataRoot : UnitSimpleData<HeroDialogueConfigRoot>
{
    public Dictionary<string, int> triggerCount { get; private set; } = [];

    /// <returns>The next line; empty if there is none left.</returns>
    public string getCurrentDialogueString(string key) =>
        config.dialogue.GetValueOrDefault(key)?.desc.ElementAtOrDefault(triggerCount.GetValueOrDefault(key)) ?? "";

    /// <summary>Records that the hero has said the current line.</summary>
    public void updateDialogue(string key) => triggerCount[key] = triggerCount.GetValueOrDefault(key) + 1;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["triggerCount"] = triggerCount.ToDictionary(static said => said.Key, static object? (said) => said.Value);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig() => triggerCount = [];

    protected override void reloadDataByData(Dictionary<string, object?>? parameters) =>
        triggerCount = parameters.stringIntDictValue("triggerCount");
}
