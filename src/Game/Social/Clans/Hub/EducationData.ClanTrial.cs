namespace Game.State;

/// <summary>What others ask of the <see cref="Clans"/>.</summary>
partial class EducationData
{
    /// <summary>Raised when a reward can be claimed.</summary>
    public event Action<ClanData>? clanTrialGetRewardSuccAction;

    /// <summary>The reward of each fight at the player's stage, whatever the result.</summary>
    public SimpleRewardListConfig ClanTrialJoinReward =>
        clanData.trial.config.getClanTrialJoinRewardConfigByStage(chapterData?.maxStage ?? 0)?.reward.deepCopy() ?? [];

    public void addClanTrialCount(int cnt = 1) => clans.addClanTrialCount(cnt);
    public void KeepClanTurn(double score, double hpRate) => clans.KeepClanTurn(score, hpRate);
    public void ReportClanTurn(ClanTurn turn) => clans.ReportClanTurn(turn);
    public void clanTrialGetRewardAck(ClanData clan) => clans.clanTrialGetRewardAck(clan);
}
