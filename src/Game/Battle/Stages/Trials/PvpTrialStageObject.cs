namespace Game.Battle;

/// <summary>Against the heroes of other players.</summary>
// TODO: stages - trials
public partial class PvpTrialStageObject : TrialStageObject
{
    public int currentChapterIndex { get; protected set; }

    // What the result window reads.
    public double startPvpScore { get; protected set; }

    public double currentPvpScore { get; protected set; }

    public double totalPvpScore => startPvpScore + currentPvpScore;

    /// <summary>The player's place when the run began; 0 for none.</summary>
    public int startRank { get; protected set; }

    public int killFoeCount { get; protected set; }

    public bool newRecord { get; protected set; }

    public bool needPopMonthPack { get; protected set; }
}
