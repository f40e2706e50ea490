namespace Game.Store;

/// <summary>Common bindings of the battle bonuses' screens.</summary>
public static class BattleAdsBindings
{
    /// <summary>Calls the action at once, and whenever the bonus begins, ends or changes its remaining time.</summary>
    public static void FollowTime(this Scope scope, BattleAdsData bonus, Action show)
    {
        scope.Listen(bonus, it =>
        {
            it.timeChangeEvent += _ => show();
            it.inactiveEvent += _ => show();
        });
        show();
    }

    /// <summary>Creates the tea button of a bonus.</summary>
    /// <param name="finished">Only called if the player has finished the break.</param>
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
