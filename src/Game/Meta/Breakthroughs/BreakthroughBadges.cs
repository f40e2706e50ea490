namespace Game.Meta;

/// <summary>Marks the breakthrough when the player has enough pills for its next level.</summary>
public sealed class BreakthroughBadges : BadgeWatcher
{
    protected override void Watch() => Badge(RedPointKey.Breakthrough)
        .Offer(() => educationData.CanUpgradeBreakthrough)
        .LockedUntil(educationData.unlockSystemDataRoot.breakthroughUpgradeUnlockData)
        .OnResource(Resource.Sutongwan)
        .On(educationData.breakthroughData.energyUpgradeData, (it, rule) => it.upgradeEvent += rule.Check);
}
