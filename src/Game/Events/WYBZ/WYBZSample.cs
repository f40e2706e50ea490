namespace Game.Events;

/// <summary>Sample players have seen their stage passes, and taken the free rewards of all but the last fifty stages.</summary>
public sealed class WYBZSample : SampleShare
{
    private const int StagesLeftToClaim = 50;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        hub.updateWYBZCount();
        foreach (var (module, pass) in hub.wybzDataRoots.Where(static entry => entry.Value.isUnlock))
        {
            hub.updateWYBZPrevLevel(module);
            foreach (var row in pass.Rows.Where(row => pass.active.getNeedCountByLevel(row.id - 1) < player.Stage - StagesLeftToClaim))
                hub.ClaimOnTrack(pass, row, RewardTrack.Free);
        }
    }
}
