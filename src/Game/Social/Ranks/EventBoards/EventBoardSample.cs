using System.Collections;

namespace Game.Social;

/// <summary>The others on a sample player's server have taken part in the ranked events of the day.</summary>
public sealed class EventBoardSample : SampleShare
{
    /// <summary>Nothing: a score belongs to a run, and only the server knows which one goes on.</summary>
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
