namespace Game.Sdk;

/// <summary>Keeps the controller "vip" of a tea button in step with what spares the player the break. The screen acts on it.</summary>
public static class AdsButtonObj
{
    private static readonly object Key = new();

    private static VipDataRoot? dataRoot => VipDataHandler.Instance.dataRoot;

    private static PropDataRoot? propDataRoot => PropDataHandler.Instance.dataRoot;

    /// <summary>Holds until the button ends or its scope is renewed. A second call replaces the first.</summary>
    public static void RegisterAdsButton(UIComponent host)
    {
        var scope = host.Scope.Fresh(Key);
        scope.Listen(dataRoot, it => it.upgradeEvent += () => reloadStatus(host));
        scope.Listen(propDataRoot, it => it.noAdsByTimeStatusChangeEvent += () => reloadStatus(host));
        reloadStatus(host);
    }

    public static void UnregisterAdsButton(UIComponent host) => host.Scope.Drop(Key);

    private static void reloadStatus(UIComponent host)
    {
        if (host.GetController("vip") is not { } vip)
            return;

        if (dataRoot is { } root && root.level >= root.noAdsLevel)
            vip.SelectedIndex = 1;
        else if (propDataRoot is { noAdsByTime: true })
            vip.SelectedPage = "NoAdsByTime";
        else
            vip.SelectedIndex = 0;
    }
}
