namespace Game.Battle;

/// <summary>When the foe changes its stage, and in which order.</summary>
public sealed class FoeConvertConfig : NSConfigObject
{
    /// <summary>What ends each stage, by its number.</summary>
    public Dictionary<int, FoeConvertConditionConfig> objs { get; private set; } = [];

    /// <summary>The order of the stages, which repeats.</summary>
    public List<int> followup { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        objs = parameters.objectDictValueByDict<FoeConvertConditionConfig>("list");
        followup = parameters.intListValue("followup");
        followup.RemoveAll(stage => !objs.ContainsKey(stage));
    }
}
