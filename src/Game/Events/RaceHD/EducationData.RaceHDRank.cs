using Messages;

namespace Game.State;

/// <summary>What others ask of the <see cref="RoadRaces"/>.</summary>
partial class EducationData
{
    public event Action<RaceHDRankModel>? changeRankAction;

    /// <summary>The final standings of the player's last race are known, and its reward can be claimed.</summary>
    public event Action<RaceHDData>? needPopupRaceHDRewardAction;

    public RaceHDRankModel? getRaceHDRank(long rankId) => roadRaces.getRaceHDRank(rankId);
    public void updateRaceHDRank(RaceHDRankModel model) => roadRaces.updateRaceHDRank(model);
    public SimpleRewardListConfig? raceHDRankClaim(RaceHDData race) => roadRaces.raceHDRankClaim(race);
    private void startRaceHDRank() => roadRaces.startRaceHDRank();
}
