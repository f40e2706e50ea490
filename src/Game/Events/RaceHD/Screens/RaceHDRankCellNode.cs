using Messages;

namespace RaceHDUI;

/// <summary>All racers, best first.</summary>
public sealed partial class RaceHDRankListNode
{
    public void reload(EducationData educationData, IEnumerable<RaceHDRankPlayerInfoObject> racers) =>
        list.Fill(racers, (RaceHDRankCellNode row, RaceHDRankPlayerInfoObject racer) => row.reload(educationData, racer));
}

/// <summary>A racer with his place and his best stage.</summary>
public sealed partial class RaceHDRankCellNode
{
    public void reload(EducationData educationData, RaceHDRankPlayerInfoObject racer) =>
        node.ShowPlayer(ListedPlayer.Of(racer.Player, educationData), racer.No, LocalizedUtils.Format("{0}关", racer.Score));
}
