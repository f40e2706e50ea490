namespace Game.State;

/// <summary>What others ask of the <see cref="Ranks"/>.</summary>
partial class EducationData
{
    /// <summary>Raised when a reward can be claimed.</summary>
    public event Action<RankData>? rankGetRewardSuccAction;

    public void rankGetRewardAck(RankData rankData) => ranks.rankGetRewardAck(rankData);
    private int getRankTitleRemainTime() => ranks.getRankTitleRemainTime();
}
