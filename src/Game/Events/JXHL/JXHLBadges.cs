/*
 * Shows the dot while a parcel is ready. Only an untaken free parcel can be, so the rule is
 * rechecked on changes of free parcels alone.
 */
namespace Game.Events;

/// <summary>Marks the event until its free parcel is taken.</summary>
public sealed class JXHLBadges : BadgeWatcher
{
    protected override void Watch()
    {
        if (educationData.jxhlDataRoot is not { } data)
            return;

        var badge = Badge(RedPointKey.JXHL).Dot(() => data.dataList.Exists(static item => item.IsReady));
        foreach (var item in data.dataList.Where(static item => item.config.isFree))
            badge.On(item, (it, rule) => it.paidChangeEvent += rule.Check);
    }
}
