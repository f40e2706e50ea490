namespace Game.Battle;

/// <summary>A trial in which the hero picks books between the waves.</summary>
// TODO: runs with choices - the offers, the hero's own books switched off, the record, the difficulty by stage
public partial class BookRuleStageObject : TrialStageObject
{
    /// <summary>Lets the battle go on after a wave.</summary>
    protected Action? callback { get; set; }

    protected void runBookSelect() => callback?.Invoke();
}
