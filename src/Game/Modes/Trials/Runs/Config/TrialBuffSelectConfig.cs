namespace Game.Modes;

/// <summary>Which buffs a run offers, and before which waves.</summary>
public sealed class TrialBuffSelectConfig : NSConfigObject
{
    public List<int> buffList { get; private set; } = [];

    public List<int> buffStage { get; private set; } = [];

    /// <summary>Picks at the stage of the same index.</summary>
    public List<int> buffStageCount { get; private set; } = [];

    /// <summary>Extra picks (the key) at every so-manieth entry (the value).</summary>
    public Dictionary<int, int> buffBonusCount { get; private set; } = [];

    public List<string> buffBonusTips { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        buffList = parameters.intListValue("buffList");
        buffStage = parameters.intListValue("buffStage");
        buffStageCount = parameters.intListValue("buffStageCount");
        buffBonusCount = parameters.intDictValue("buffBonusCount");
        buffBonusTips = parameters.stringListValue("buffBonusTips");
    }
}
