/*
 * Runs the cycle of load, show and result for one placement. ScheduleRequestVideoAd leads, at once
 * or by timer, to Request and DoRequestVideoAd, and the subclass must answer with
 * RequestAdWithResult. That retries a failure, or shows the break at once if the player is
 * waiting. After a show the subclass reports the end with PlayAdWithResult. status keeps a second
 * load from starting during a running one, and playStatus lets one result through for each show.
 */
namespace Game.Sdk;

/// <summary>Loads one kind of break in the background, shows it, and reduces the provider's events to one result.</summary>
public abstract partial class AdPlacement(AdsType type)
{
    private const int _autoRetryCount = 5;

    // Seconds.
    private const float _autoRetryDelay = 2, _waitingDelay = 5, RetryWhileWaiting = 1;

    /// <summary>
    /// Counts failed loads since the last success; failures while the player waits aren't counted.
    /// </summary>
    private int _currentRetryCount;

    public event OnRequestAdResult? requestAdResultEvent;

    public event OnRequestAdTimeout? requestAdTimeoutEvent;

    public event OnPlayAdResult? playAdResultEvent;

    public AdsType type { get; } = type;

    public AdsStatus status { get; private set; }

    public AdsPlayStatus playStatus { get; private set; }

    public string placementId { get; private set; } = "";

    public string? adScene { get; private set; }

    public string? adClickButton { get; private set; }

    public bool HasVideoAd => status == AdsStatus.Success;

    /// <summary>Whether the player waits for the load, behind the network indicator.</summary>
    public bool waitingForPlay
    {
        get;
        private set
        {
            // Setting the same value again must not add another GiveUp timer, so repeated clicks
            // don't prolong the 5 seconds.
            if (field == value)
                return;

            field = value;
            ShowIndicator(value);
            if (value)
                TimerManager.Instance.Add(_waitingDelay, 1, GiveUp);
            else
                TimerManager.Instance.Remove(GiveUp);
        }
    }

    public void InitData(string placementId) => (this.placementId, status) = (placementId, AdsStatus.Init);

    /// <param name="waitingPlay">Whether the player waits. False does not end a wait that has begun, or he would get no answer.</param>
    public void ScheduleRequestVideoAd(float delay = 0, bool waitingPlay = false)
    {
        waitingForPlay |= waitingPlay;
        if (status == AdsStatus.Request)
            return;

        // The new schedule replaces one that is still pending, so a player's click with delay 0
        // overtakes a retry that is 32 seconds away.
        UITimers.Remove(Request);
        if (delay <= 0)
            Request();
        else
            UITimers.Add(delay, 1, Request);
    }

    public bool ShowVideoAd(string? adScene, string? adClickButton)
    {
        (this.adScene, this.adClickButton) = (adScene, adClickButton);
        if (!HasVideoAd || !DoShowVideoAd())
        {
            // A rewarded break makes the player wait and plays once it is loaded; an interstitial
            // is only loaded for a later call.
            ScheduleRequestVideoAd(0, type == AdsType.RewardVideo);
            return false;
        }

        (status, playStatus) = (AdsStatus.Init, AdsPlayStatus.Show);
        return true;
    }

    public virtual void onPause() { }

    public virtual void onResume() { }

    protected static void ShowIndicator(bool shown) => NotificationCenter.Default.Post(NetworkNotification.NetworkLoading, null, shown);

    protected abstract void DoRequestVideoAd();

    protected abstract bool DoShowVideoAd();

    protected void RequestAdWithResult(bool success)
    {
        // Must come before the retries: as long as status is Request, ScheduleRequestVideoAd
        // returns without arranging anything.
        status = success ? AdsStatus.Success : AdsStatus.Failed;
        // Without a waiting player, failures are retried after 2, 4, 8, 16 and 32 seconds, and the
        // sixth in a row arranges no retry. With one, the retry comes after 1 second until GiveUp
        // ends the wait.
        if (success)
            UseLoaded();
        else if (waitingForPlay)
            ScheduleRequestVideoAd(RetryWhileWaiting, true);
        else if (_currentRetryCount < _autoRetryCount)
            ScheduleRequestVideoAd(MathF.Pow(_autoRetryDelay, ++_currentRetryCount));
        requestAdResultEvent?.Invoke(adScene, adClickButton, type, success);
    }

    /// <summary>Only the first result of a show counts.</summary>
    protected void PlayAdWithResult(bool rewarded)
    {
        if (playStatus != AdsPlayStatus.Show)
            return;

        playStatus = rewarded ? AdsPlayStatus.Rewarded : AdsPlayStatus.Rejected;
        GameSoundManager.stopAds();
        playAdResultEvent?.Invoke(adScene, adClickButton, type, rewarded);
    }

    private void UseLoaded()
    {
        _currentRetryCount = 0;
        if (!waitingForPlay)
            return;

        // Ending the wait first removes the GiveUp timer, which could otherwise report a timeout
        // during the break. If a rewarded show fails, ShowVideoAd begins a new wait with the full
        // 5 seconds.
        waitingForPlay = false;
        ShowVideoAd(adScene, adClickButton);
    }

    private void Request()
    {
        if (status == AdsStatus.Request)
            return;

        // Set before the call, so that a result which arrives during DoRequestVideoAd isn't
        // overwritten.
        status = AdsStatus.Request;
        DoRequestVideoAd();
    }

    private void GiveUp()
    {
        // The load itself goes on. If it succeeds later, UseLoaded finds nobody waiting and keeps
        // the break for the next ShowVideoAd instead of playing it unasked.
        waitingForPlay = false;
        requestAdTimeoutEvent?.Invoke(type);
    }
}
