namespace Game.Events;

/// <summary>The base of a watcher whose feature has a ladder of rewards.</summary>
public abstract class TrackBadges : BadgeWatcher
{
    /// <summary>A badge for each row, <paramref name="prefix"/> and its id, lit while something of the row can be claimed.</summary>
    protected void WatchRows(ITrackOwner owner, string prefix, string under)
    {
        foreach (var row in owner.Rows)
        {
            Badge(prefix + row.id, under)
                .Dot(() => owner.HasReady(row))
                .On(owner, (it, rule) => it.anyRewardStateChangeEvent += rule.Check);
        }
    }
}
