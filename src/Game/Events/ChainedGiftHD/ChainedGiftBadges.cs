/*
 * Registers a red dot for each gift chain, together with the test that decides it and the events
 * after which that test runs again; the first chain is passed over while its data is null.
 */
namespace Game.Events;

/// <summary>Marks each of the two gift chains while its next gift is free.</summary>
public sealed class ChainedGiftBadges : BadgeWatcher
{
    protected override void Watch()
    {
        if (educationData.chainedGiftHDData is { } chain)
            Badge(chain.redPointKey).Dot(() => chain.showRedPoint).On(chain, (it, rule) => it.redPointStatusChangeEvent += rule.Check);

        // The period event is needed too, as a new period replaces the slots without raising
        // rewardStateChangedEvent.
        Badge(RedPointKey.ChainedGiftHD2, under: RedPointKey.ChainedGift2SideBtn)
            .Dot(educationData.chainedGiftHD2CheckRewardRedPoint)
            .On(educationData.chainedGiftHD2Data, (it, rule) => it.rewardStateChangedEvent += rule.Check)
            .On(educationData, (it, rule) => it.chainedGiftHD2PeriodChangedEvent += rule.Check)
            .OnUnlock(educationData.chainedGiftHD2UnlockData);
    }
}
