namespace Game.Modes;

/// <summary>The buffs that a run offers, and the waves before which it does.</summary>
public sealed class TrialBuffSelectConfig : NSConfigObject
{
    public List<int> buffList { get; private set; } = [];

    public List<int> buffStage { get; private set; } = [];

    /// <summary>Number of choices at the stage with the same index.</summary>
    public List<int> buffStageCount { get; private set; } = [];

    /// <summary>Additional choices (the key) at every n-th entry (the value).</summary>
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
