namespace Game.Meta;

/// <summary>A setting that is on or off, such as "don't ask again".</summary>
public sealed class BoolSettingSingleData : SettigSingleData<bool>
{
    public void reloadByData(Dictionary<string, object?>? parameters) => value = parameters.boolValue("value");
}
