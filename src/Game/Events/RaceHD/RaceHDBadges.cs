namespace Game.Events;

/// <summary>Marks a new race, and a place that has changed since the player looked.</summary>
public sealed class RaceHDBadges : BadgeWatcher
{
    protected override void Watch()
    {
        foreach (var race in educationData.raceHDDataRoot?.dataList ?? [])
        {
            Badge(race.redPointKey, under: RedPointKey.RaceHDRankSideBtn)
                .New(() => race.isNew)
                .Offer(() => race.originNo != race.curr.no)
                .Locked(() => race.status == RaceHDStatus.Lock || !race.isOpen)
                .On(race, (it, rule) =>
                {
                    it.unlockAction += rule.Check;
                    it.changeIsNewAction += rule.Check;
                    it.changeNoAction += rule.Check;
                })
                .On(race.openData, (it, rule) => it.changeOpenAction += rule.Check);
        }
    }
}
