using System.Collections;

namespace Game.Social;

/// <summary>Puts sample players with access to the arena on its board, with their equipment.</summary>
public sealed class RankSample : SampleShare
{
    /// <summary>Puts the mid player and the weakest other one into one tier, and the late player and the strongest into another.</summary>
    public static double ScoreOf(SamplePlayer player) => player.Stage * 44;

    /// <summary>Adds nothing: a score belongs to a period, and only the server knows the current one.</summary>
    public override void Grow(SamplePlayer player, EducationData hub) { }

    public override IEnumerator GoOnline(SamplePlayer player, EducationData hub)
    {
        while (hub.needRankGetByNext)
            yield return null;
        if (!hub.unlockSystemDataRoot.trial10UnlockData.isUnlock || hub.pvpTrialDataRoot is not { } arena)
            yield break;

        hub.addPvpScore(ScoreOf(player), arena);
        hub.rankSet(hub.rankData, ScoreOf(player), hub.getRankEquipmentQueries(),
            JsonParse.SerializeObject(hub.getRankPlayerStatMessage()));
        while (hub.rankData.curr.status == RankSelfDataStatus.Upload)
            yield return null;
    }
}
