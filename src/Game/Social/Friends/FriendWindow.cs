namespace Game.Social;

// TODO: friends
public sealed class FriendWindow : WindowWithoutLayout
{
    protected override void Answer() => TourNotices.ComingSoon();
}
