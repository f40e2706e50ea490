namespace Game.Data;

/// <summary>The repairs that the player's save has had. They are part of the save, so each runs once whatever device he plays on.</summary>
public sealed class FixDataRoot : SimpleDataRoot<FixConfig, FixData, FixConfigRoot>
{
    /// <summary>If two entries have the same version, the later one counts.</summary>
    public Dictionary<string, FixData> dataByVersion { get; private set; } = [];

    public FixData? getDataByVersion(string key) => dataByVersion.GetValueOrDefault(key);

    protected override void updateValue()
    {
        base.updateValue();
        dataByVersion = [];
        foreach (var data in datas.Values)
            dataByVersion[data.config.version ?? ""] = data;
    }
}
