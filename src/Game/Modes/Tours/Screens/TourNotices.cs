namespace Game.Modes;

/// <summary>The short messages of the tour's screens.</summary>
public static class TourNotices
{
    public static void ComingSoon() => Toast.Show("敬请期待！");

    public static void NotEnoughSilver() => Toast.Show("银币不足");
}
