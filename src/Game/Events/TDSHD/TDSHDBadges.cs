namespace Game.Events;

/// <summary>Lights the page of manuals while the player can pay for one.</summary>
public sealed class TDSHDBadges : BadgeWatcher
{
    protected override void Watch()
    {
        foreach (var data in educationData.tdsHDDataRoot?.dataList ?? [])
        {
            var rule = Badge(data.redPointKey + "AbilityTab", under: data.redPointKey)
                .Offer(() => educationData.AffordableManualsOf(data).Any()).OnResource(Resource.BattleGold);
            foreach (var (manual, _) in educationData.ManualsOf(data))
                rule.On(manual, static (it, rule) => it.updateUIEvent += rule.Check);
        }
    }
}
