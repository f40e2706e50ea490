namespace Game.Events;

/// <summary>Lights the page of manuals while the player can pay for one.</summary>
public sealed class TDSHDBadges : BadgeWatcher
{
    protected override void Watch()
    {
        foreach (var data in educationData.tdsHDDataRoot?.dataList ?? [])
        {
            var rule = Badge(data.redPointKey + "AbilityTab", under: data.redPointKey).Offer(() => CanLearnAny(data)).OnResource(Resource.BattleGold);
            foreach (var (manual, _) in educationData.ManualsOf(data))
                rule.On(manual, static (it, rule) => it.updateUIEvent += rule.Check);
        }
    }

    private bool CanLearnAny(TDSHDData data) => educationData.ManualsOf(data).Any(one => one.Root is not { status: < AbilityStatus.Gain }
        && one.Manual.status != AbilityStatus.MaxLevel && one.Manual.cost <= educationData.resourceShowCount(Resource.BattleGold));
}
