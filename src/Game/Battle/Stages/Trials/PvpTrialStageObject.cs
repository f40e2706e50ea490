namespace Game.Battle;

/// <summary>Against the heroes of other players.</summary>
// TODO: stages - trials
public partial class PvpTrialStageObject : TrialStageObject
{
    public int currentChapterIndex { get; protected set; }
}
