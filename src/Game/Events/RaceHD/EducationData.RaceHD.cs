namespace Game.State;

/// <summary>What others ask of the <see cref="RoadRaces"/>.</summary>
partial class EducationData
{
    private RoadRaces roadRaces => field ??= new(this);

    public event Action<RaceHDData>? claimRaceHDRewardAction, closeRaceHDAction, resetRaceHDAction, changeRaceHDNoAction;

    /// <summary>Asks for the race's window to open as soon as no other window is in the way.</summary>
    public event Action<RaceHDData>? needPopupRaceHDAction;

    public RaceHDDataRoot? raceHDDataRoot => roadRaces.Data;
    public void raceHDRankGetCurr(RaceHDData race) => roadRaces.raceHDRankGetCurr(race);
    public void closeRaceHD(RaceHDData race) => roadRaces.closeRaceHD(race);
    public void viewRaceHD(RaceHDData race) => roadRaces.viewRaceHD(race);
    public SimpleRewardListConfig? claimRaceHDStageReward(RaceHDStageRewardData rewardData) => roadRaces.claimRaceHDStageReward(rewardData);
    public void testAddFirstNo() => roadRaces.testAddFirstNo();
    private void startRaceHD() => roadRaces.Start();
    private void raceHDOpenGetSucc() => roadRaces.raceHDOpenGetSucc();
}
