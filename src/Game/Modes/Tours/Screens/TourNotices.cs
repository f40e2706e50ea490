namespace Game.Modes;

/// <summary>The short messages of the tour's screens.</summary>
public static class TourNotices
{
    public static void ComingSoon() => Show(LocalizedUtils.StringForKey("敬请期待！"));

    public static void NotEnoughSilver() => Show(LocalizedUtils.StringForKey("银币不足"));

    public static void SentByMail(string title) => Show(LocalizedUtils.Format("你成功获得了{0},在邮箱领取后立即生效", title));

    private static void Show(string text) => Global.Instance.showNoticeInformationNodeByString(text, default);
}
