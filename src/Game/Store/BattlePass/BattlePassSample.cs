using System.Collections;

namespace Game.Store;

/// <summary>Gives sample players some levels of the season, without a purchase.</summary>
public sealed class BattlePassSample : SampleShare
{
    /// <summary>Adds nothing, since the season comes from the server and begins at level 0.</summary>
    public override void Grow(SamplePlayer player, EducationData hub) { }

    public override IEnumerator GoOnline(SamplePlayer player, EducationData hub)
    {
        if (hub.bpDataRoot.currData == null)
            yield break;

        hub.addBPCount(player.Between(mid: 240, late: 1150));
        hub.updateBattlePassPrevLevel();
    }
}
