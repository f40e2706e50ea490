/*
 * Registers one badge per inner art beneath the badge of the arts' tab. Each rule compares the
 * inner force shown with the discounted cost, and is checked again when something it depends on
 * changes.
 */
namespace Game.Meta;

/// <summary>Marks the inner arts for whose next step the player has enough inner force.</summary>
public sealed class MindBadges : BadgeWatcher
{
    protected override void Watch()
    {
        var unlock = educationData.unlockSystemDataRoot.mindUnlockData;
        Badge(RedPointKey.TalentEduTabMindTab, under: RedPointKey.TalentEduTab);
        foreach (var mind in educationData.mindDataRoot?.poolList.SelectMany(static pool => pool.list) ?? [])
        {
            Badge(RedPointKey.Mind + mind.id, under: RedPointKey.TalentEduTabMindTab)
                .Offer(() => unlock.isUnlock && !mind.upgradeData.isMaxLevel && mind.status > MindStatus.Lock
                    && educationData.totalShowInternalForce >= educationData.getMindCost(mind))
                .OnResource(Resource.InternalForce)
                .OnUnlock(unlock)
                .On(educationData, (it, rule) => it.updateStageMindCostAction += rule.Check)
                .On(mind, (it, rule) =>
                {
                    // Learning switches the cost from the pool's price to that of the next level,
                    // and an upgrade can reach the top level, which ends the offer.
                    it.unlockAction += rule.Check;
                    it.gainAction += rule.Check;
                    it.upgradeAction += rule.Check;
                });
        }
    }
}
