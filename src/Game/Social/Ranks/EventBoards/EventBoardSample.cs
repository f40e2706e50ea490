using System.Collections;

namespace Game.Social;

/// <summary>Gives the other players on a sample player's server scores in the current ranked events.</summary>
public sealed class EventBoardSample : SampleShare
{
    /// <summary>Adds nothing: a score belongs to a run, and only the server knows the current one.</summary>
    public override void Grow(SamplePlayer player, EducationData hub) { }

    public override IEnumerator GoOnline(SamplePlayer player, EducationData hub)
    {
        if (!SamplePlayer.Others.Contains(player))
            yield break;

        while (hub.needOpenGetByNext)
            yield return null;
        if (hub.activeYlxxData is { isOpen: true } orchids)
        {
            var steps = player.Stage / 20;
            hub.addResource(orchids.resourceType, steps);
            foreach (var stop in orchids.lotteryData.treeData.Stops.Take(steps))
                hub.ClaimFlowerNode(orchids, stop);
        }

        foreach (var trial in hub.trialHDDataRoot?.dataList.Where(static data => data is { isOpen: true, trialData: not null }) ?? [])
        {
            hub.addHDTrialScore(player.Stage * 12, trial.trialData!);
            hub.trialHDRankSet(hub.BoardOf(trial)!, player.Stage * 12, hub.getRankEquipmentQueries(),
                JsonParse.SerializeObject(hub.getRankPlayerStatMessage()));
        }

        while (hub.scoreRankDataRoot.dataList.Exists(static board => board.curr.status == RankSelfDataStatus.Upload)
            || hub.trialHDRankDataRoot.dataList.Exists(static board => board.curr.status == RankSelfDataStatus.Upload))
            yield return null;
    }
}
