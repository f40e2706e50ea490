namespace Game.Store;

/// <summary>The badge of the VIP window, lit while a reached level has something to claim.</summary>
public sealed class VipBadges : BadgeWatcher
{
    public const string Key = "Vip";

    protected override void Watch() => Badge(Key)
        .Dot(() => educationData.vipDataRoot is { HasSomethingToClaim: true })
        .On(educationData.vipDataRoot, (it, rule) => it.upgradeEvent += rule.Check)
        .On(educationData, (it, rule) => it.claimVipDataEvent += rule.Check);
}
