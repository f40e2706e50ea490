namespace Game.Sdk;

/// <summary>Sets the controller "vip" of a tea button while the player may skip the break. The screen reads it.</summary>
public static class AdsButtonObj
{
    private static readonly object Key = new();

    private static VipDataRoot? dataRoot => VipDataHandler.Instance.dataRoot;

    private static PropDataRoot? propDataRoot => PropDataHandler.Instance.dataRoot;

    /// <summary>Lasts until the button is disposed or its scope is renewed. A second call replaces the first.</summary>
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
