/*
 * Runs the content update as part of the loading. InitHotFix starts the HotfixManager and
 * subscribes to it; OnHotFixDownload then shows the progress, OnHotFixFailed offers a retry, and
 * OnHotFixFinished ends StepHotFix. showsDownload is shared with AddDot, which leaves label and
 * bar alone while it is set, so failure and StopHotFix both clear it.
 */
namespace LoadingUI;

/// <summary>The update of the content, with its messages to the player.</summary>
public partial class LoadingNode
{
    private const double Megabyte = 1_000_000;

    /// <summary>Whether label and bar show the download instead of the steps.</summary>
    private bool showsDownload;

    /// <summary>The server offers no updates any more, so an installed one is removed.</summary>
    private static void UsePackagedContent()
    {
        if (StoredUpdate.Exists)
            StoredUpdate.Instance.Discard();
        if (StoredUpdate.Instance.HasChanged)
            AssetBundleManager.Instance.LoadBundleRelation(isPersistant: false);
    }

    private void InitHotFix()
    {
        // Ends an earlier run and drops its handlers, so that a repeated call doesn't listen
        // twice.
        StopHotFix();
        HotfixManager.Instance.Init();
        Scope.Fresh(HotfixManager.Instance).Listen(HotfixManager.Instance, it =>
        {
            it.hotFixFailEvent += OnHotFixFailed;
            it.hotFixFinishEvent += OnHotFixFinished;
            it.hotFixDownloadEvent += OnHotFixDownload;
        });
        if (Http.sys.enableHotUpdate && HttpConfig.userId != "")
            FileUtils.Instance.getResVersionSucc = true;
    }

    private void StopHotFix()
    {
        HotfixManager.Instance.Stop();
        Scope.Drop(HotfixManager.Instance);
        showsDownload = false;
    }

    private void OnHotFixFailed()
    {
        showsDownload = false;
        OfferRetry(HotfixManager.Instance.Trouble.Sentence());
    }

    private void OnHotFixFinished()
    {
        StopHotFix();
        CompleteStep(LoadingStep.StepHotFix);
    }

    private void OnHotFixDownload(long curSize, long totalSize)
    {
        var bar = adapterNode.loadingProgressBar;
        // Only the first report gets in here: the bar leaves the share of the steps and starts
        // again from 0.
        if (!showsDownload)
        {
            bar.StopOwnAnimations();
            bar.Value = 0;
        }

        showsDownload = true;
        // A total of 0 counts as finished and is never a divisor; 5,000,000 of 20,000,000 bytes
        // gives 25.
        bar.AnimateTo(totalSize > 0 ? 100.0 * curSize / totalSize : 100, 0.1f);
        adapterNode.loadingProgressLabel.Text = LocalizedUtils.Format(
            "{0}({1:F2}MB/{2:F2}MB)",
            LocalizedUtils.StringForKey(loadingStepDesc[LoadingStep.StepHotFix]), curSize / Megabyte, totalSize / Megabyte);
    }
}
