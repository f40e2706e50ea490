namespace Game.Modes;

/// <summary>The buffs that a run offers, and the waves before which it does.</summary>
public sealed partial class TrialBuffSelectConfig : NSConfigObject
{
    [Read] public List<int> buffList { get; private set; } = [];

    [Read] public List<int> buffStage { get; private set; } = [];

    /// <summary>Number of choices at the stage with the same index.</summary>
    [Read] public List<int> buffStageCount { get; private set; } = [];

    /// <summary>Additional choices (the key) at every n-th entry (the value).</summary>
    [Read] public Dictionary<int, int> buffBonusCount { get; private set; } = [];

    [Read] public List<string> buffBonusTips { get; private set; } = [];
}
