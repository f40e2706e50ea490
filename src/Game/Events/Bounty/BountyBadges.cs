/*
 * Puts a badge for each stage reward under the bounty's own badge, which in turn hangs under the
 * store card if that card is found.
 */
namespace Game.Events;

/// <summary>Marks the bounty's card in the store while a stage reward can be claimed.</summary>
public sealed class BountyBadges : BadgeWatcher
{
    protected override void Watch()
    {
        if (educationData.storeDataRoot?.dataList.Find(static item => item.config.showUrl == StoreUI.StoreItemNode7.URL) is { } card)
            Badge(RedPointKey.bounty, under: RedPointKey.StoreItem + card.id);
        foreach (var row in educationData.bountyDataRoot?.dataList ?? [])
        {
            // The dot shows only in the Unlock status, so it has to be checked again both when a
            // reward unlocks and when it is claimed.
            Badge(RedPointKey.bounty + row.id, under: RedPointKey.bounty).Dot(() => row.status == BountyStatus.Unlock).On(row, (it, rule) =>
            {
                it.unlockAction += rule.Check;
                it.claimAction += rule.Check;
            });
        }
    }
}
