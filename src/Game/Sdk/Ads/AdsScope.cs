namespace Game.Sdk;

/// <summary>Tea buttons that are removed with their screen.</summary>
public static class AdsScope
{
    /// <summary>Like <see cref="AdsManager.addUtils(string, Action{bool})"/>, but removed with the scope.</summary>
    public static AdsUtils AddAds(this Scope scope, string adScene, Action<bool> callback)
    {
        var utils = AdsManager.Instance.addUtils(adScene, callback);
        scope.Defer(() =>
        {
            utils.dispose();
            if (AdsManager.Instance.getUtils(adScene) == utils) // a later screen may have taken the scene
                AdsManager.Instance.removeUtils(adScene);
        });
        return utils;
    }
}
