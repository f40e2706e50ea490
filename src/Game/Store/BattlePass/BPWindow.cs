namespace Game.Store;

// TODO: battle pass
public sealed class BPWindow : WindowWithoutLayout
{
    protected override void Answer() => TourNotices.ComingSoon();
}
