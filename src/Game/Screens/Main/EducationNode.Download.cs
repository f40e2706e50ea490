namespace EducationUI;

/// <summary>The part of an update that is downloaded during play. The player is asked for it once in each visit.</summary>
public partial class EducationNode
{
    private const double Megabyte = 1_000_000;

    private bool _inGameDownloading;
    private bool _inGameDownloadPrompted;

    private static bool HasInGameDownload => FileUtils.Instance.enableHotUpdate && HotfixManager.Instance.InGameDownloadSize > 0;

    public void checkInGameDownload()
    {
        if (!HasInGameDownload || _inGameDownloadPrompted)
            return;

        _inGameDownloadPrompted = true;
        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            LocalizedUtils.StringForKey("提示"),
            LocalizedUtils.Format("检测到额外资源更新（{0:F2}MB），是否现在下载？", HotfixManager.Instance.InGameDownloadSize / Megabyte),
            SimpleAlertWindowType.ConfirmBtn, beginInGameDownload, null, LocalizedUtils.StringForKey("下载"), LocalizedUtils.StringForKey("稍后")));
    }

    public void beginInGameDownload()
    {
        if (_inGameDownloading || !HasInGameDownload)
            return;

        _inGameDownloading = true;
        var update = HotfixManager.Instance;
        var download = Scope.Fresh(nameof(HotfixManager));
        // The network indicator counts its users, so every "on" needs an "off".
        NotificationCenter.Default.Post(NetworkNotification.NetworkLoading, null, true);
        download.Defer(static () => NotificationCenter.Default.Post(NetworkNotification.NetworkLoading, null, false));
        download.Defer(update.Stop);
        update.Init();
        download.Listen(update, it =>
        {
            it.hotFixFailEvent += onInGameDownloadFailed;
            it.hotFixFinishEvent += stopInGameDownload;
            it.hotFixDownloadEvent += onInGameDownloadProgress;
        });
        update.StartInGameDownload();
    }

    private void stopInGameDownload()
    {
        _inGameDownloading = false;
        Scope.Drop(nameof(HotfixManager));
    }

    private void onInGameDownloadProgress(long curSize, long totalSize) => NotificationCenter.Default.Post(
        NetworkNotification.NetworkLoadingText, null, LocalizedUtils.Format(
            "资源下载中（{0:F2}MB/{1:F2}MB）", curSize / Megabyte, totalSize / Megabyte));

    /// <summary>Offers to put it off to the next visit: otherwise a broken update would block the game.</summary>
    private void onInGameDownloadFailed()
    {
        stopInGameDownload();
        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            LocalizedUtils.StringForKey("提示"), LocalizedUtils.StringForKey(HotfixManager.Instance.Trouble.Sentence() ?? "资源下载失败，请检查网络后重试。"),
            SimpleAlertWindowType.CloseBtn, beginInGameDownload, okBtnTitle: LocalizedUtils.StringForKey("重试")));
    }
}
