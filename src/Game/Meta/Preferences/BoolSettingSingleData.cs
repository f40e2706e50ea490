namespace Game.Meta;

/// <summary>Something that the player wants, or doesn't want to be asked again.</summary>
public sealed class BoolSettingSingleData : SettigSingleData<bool>
{
    public void reloadByData(Dictionary<string, object?>? parameters) => value = parameters.boolValue("value");
}
