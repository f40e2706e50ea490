namespace Game.Modes;

/// <summary>The friend chest.</summary>
// TODO: friend chest - its window; while it is locked it names the configured unlockFriend
public sealed class TourChestWindow(TourRewardData openRewardData) : WindowWithoutLayout
{
    public TourRewardData openRewardData { get; } = openRewardData;

    protected override void Answer() => TourNotices.ComingSoon();
}
