namespace Game.Store;

/// <summary>What the screens of the battle bonuses share.</summary>
public static class BattleAdsBindings
{
    /// <summary>Calls at once, and whenever the bonus begins, ends or has another time left.</summary>
    public static void FollowTime(this Scope scope, BattleAdsData bonus, Action show)
    {
        scope.Listen(bonus, it =>
        {
            it.timeChangeEvent += _ => show();
            it.inactiveEvent += _ => show();
        });
        show();
    }

    /// <summary>The tea button of a bonus.</summary>
    /// <param name="finished">Called only if the player sat through the break.</param>
    public static AdsUtils OfferTea(this Scope scope, BattleAdsData bonus, Action finished)
    {
        var tea = scope.AddAds(LocalizedUtils.Format("看广告获取{0}", bonus.name), result =>
        {
            if (result)
                finished();
        });
        tea.adShow();
        return tea;
    }
}
