namespace Game.Events;

/// <summary>The events of daily lots.</summary>
public sealed class KFQDDataRoot : SimpleDataRoot<KFQDConfig, KFQDData, KFQDConfigRoot>
{
    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        // An older save holds a single event.
        if (parameters != null && parameters.ContainsKey("stage") && parameters.ContainsKey("reward"))
        {
            var first = new Dictionary<string, object?>(parameters) { ["id"] = "1" };
            parameters = new() { ["data"] = new Dictionary<string, object?> { ["1"] = first } };
        }

        base.reloadDataByData(parameters);
    }
}
