using System.Collections;

namespace Game.Store;

/// <summary>Sample players are some levels into the season, and have bought nothing.</summary>
public sealed class BattlePassSample : SampleShare
{
    /// <summary>The season comes from the server, and begins at level 0.</summary>
    public override void Grow(SamplePlayer player, EducationData hub) { }

    public override IEnumerator GoOnline(SamplePlayer player, EducationData hub)
    {
        if (hub.bpDataRoot.currData == null)
            yield break;

        hub.addBPCount(player.Between(mid: 240, late: 1150));
        hub.updateBattlePassPrevLevel();
    }
}
