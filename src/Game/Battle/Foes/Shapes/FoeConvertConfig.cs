namespace Game.Battle;

/// <summary>The foe goes over to other stages.</summary>
public sealed class FoeConvertConfig : NSConfigObject
{
    /// <summary>By stage.</summary>
    public Dictionary<int, FoeConvertConditionConfig> objs { get; private set; } = [];

    /// <summary>The order of the stages, over and over.</summary>
    public List<int> followup { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        objs = parameters.objectDictValueByDict<FoeConvertConditionConfig>("list");
        followup = parameters.intListValue("followup");
        followup.RemoveAll(stage => !objs.ContainsKey(stage));
    }
}
