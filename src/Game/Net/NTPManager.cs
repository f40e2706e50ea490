using Messages;

namespace Game.Net;

public enum NTPManagerStep { None, Synchronize, Fail, Succ }

public static class NTPHttp
{
    public const string Time = "ntp/time";
}

public sealed class NTPHttpRequest : HttpRequest<NTPReq, NTPResp>
{
    public override string path => NTPHttp.Time;

    protected override HttpMethod httpMethods => HttpMethod.Get;
}

/// <summary>
/// The server's time, which all game data uses: the machine's clock with a correction from the server. While the time is uncertain,
/// nothing that depends on it changes.
/// </summary>
public sealed partial class NTPManager : Singleton<NTPManager>
{
    /// <summary>
    /// Seconds by which the machine's clock can be set back before noted times count as those of a wrong clock. Until then nothing can be had
    /// twice; beyond that the player would wait for days, weeks or years.
    /// </summary>
    public const int LongestSetBack = 3 * IC.OneDay;

    /// <summary>Seconds. A clock that is further off may be corrected at any moment, so it is compared repeatedly.</summary>
    private const int MaxNetworkOffset = 3600;

    private const int LongPause = 180;

    /// <summary>Seconds between two questions.</summary>
    private const float RetryDelay = 5;

    private const int _zeroTimeSensitivity = 2;

    private NTPHttpRequest ntpHttpObject = null!;
    private NTPManagerStep? _nextStep;
    private NTPManagerStep _step;
    private float _sinceAnswer;

    /// <summary>Whether the game was away for so long that the machine's clock may have been turned.</summary>
    private bool _needForceRetry;

    private double _networkOffset;
    private int _onPauseTime;
    private int _zeroTimeStamp;
    private float _sinceLastLook;
    private bool _wasConnected = true;

    public event Action? synchronizeStartEvent;

    public event Action? synchronizeSuccEvent;

    public event Action? synchronizeFailEvent;

    /// <summary>Raised at midnight in the player's time zone.</summary>
    public event Action? passZeroTime;

    /// <summary>Whether there is a way to the server. One on this machine needs no network.</summary>
    public static bool ConnectionEnabled => !HttpConfig.IsRemote || Device.IsOnline;

    /// <summary>Whether it asks again by itself.</summary>
    public bool canRetry { get; set; }

    public bool pauseStatus { get; private set; }

    /// <summary>Whether the server has sent the time, and nothing has happened since that makes it uncertain.</summary>
    public bool isEffective => _step == NTPManagerStep.Succ && !_needForceRetry;

    public DateTime NowTime => Time.Clock.GetUtcNow().UtcDateTime.AddSeconds(_networkOffset);

    public DateTime DeviceNowTime => DataTimeConvert.toLocalDateTime(doubleTime);

    /// <summary>Whole Unix seconds.</summary>
    public int time => (int)doubleTime;

    /// <summary>Unix seconds with their fraction.</summary>
    public double doubleTime => DeviceSeconds + _networkOffset;

    /// <summary>The player's next midnight.</summary>
    public int ZeroTimeStamp => DataTimeConvert.ToTimestamp(DeviceNowTime.Date.AddDays(1));

    private static double DeviceSeconds => (Time.Clock.GetUtcNow() - DateTimeOffset.UnixEpoch).TotalSeconds;

    /// <summary>False, with a message to the player, while the server can't be reached.</summary>
    public static bool CheckConnectionEnabledByTips(string tips)
    {
        if (ConnectionEnabled)
            return true;

        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(LocalizedUtils.StringForKey("提示"), tips));
        return false;
    }

    /// <summary>
    /// Whether this is the day's first login. The day ends at <see cref="ZeroTimeStamp"/>, also with daylight saving time.
    /// </summary>
    public static bool CheckFirstLoginByLastTime(int lastTime, int currTime) =>
        lastTime <= 0 || lastTime - currTime > LongestSetBack
        || DataTimeConvert.toLocalDateTime(lastTime) < DataTimeConvert.toLocalDateTime(currTime).Date;

    public void synchronizeTime() => _nextStep = NTPManagerStep.Synchronize;

    /// <summary>Uses the machine's own clock, for previews and tests without a server.</summary>
    public void UseOwnClock()
    {
        canRetry = false;
        _nextStep = null;
        _networkOffset = 0;
        SetStep(NTPManagerStep.Succ);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ntpHttpObject = new NTPHttpRequest();
        ntpHttpObject.requestSuccEvent += _ => ntpHttpSuccEvent();
        ntpHttpObject.requestFailEvent += _ => ntpHttpFailEvent();
        ntpHttpObject.initialize(ServerType.Cloud);
        ntpHttpObject.isConstUrl = true;
        _zeroTimeStamp = ZeroTimeStamp;
    }

    protected override void OnFrame()
    {
        if (_nextStep is { } step)
        {
            _nextStep = null;
            SetStep(step);
        }

        _sinceLastLook += Time.UnscaledDelta;
        if (_sinceLastLook >= 1)
        {
            _sinceLastLook = 0;
            checkZeroTime();
            checkConnection();
        }

        if (canRetry)
            updateRetry();
    }

    protected override void OnAppPause(bool paused)
    {
        if (paused)
            _onPauseTime = (int)DeviceSeconds;
        else if (pauseStatus && Math.Abs((int)DeviceSeconds - _onPauseTime) >= LongPause)
            _needForceRetry = true;
        pauseStatus = paused;
    }

    protected override void OnDestroyed()
    {
        ntpHttpObject.discard();
        passZeroTime = synchronizeStartEvent = synchronizeSuccEvent = synchronizeFailEvent = null;
        base.OnDestroyed();
    }

    private void SetStep(NTPManagerStep step)
    {
        if (_step == step)
            return;

        _step = step;
        switch (step)
        {
            case NTPManagerStep.Synchronize:
                ntpHttpObject.request();
                synchronizeStartEvent?.Invoke();
                break;
            case NTPManagerStep.Succ:
                synchronizeSuccEvent?.Invoke();
                break;
            case NTPManagerStep.Fail:
                synchronizeFailEvent?.Invoke();
                break;
        }
    }

    private void ntpHttpSuccEvent()
    {
        if (ntpHttpObject.answer.Data is not { Time: > 0 } told)
        {
            ntpHttpFailEvent(); // an answer that tells no time
            return;
        }

        _nextStep = NTPManagerStep.Succ;
        _networkOffset = told.Time - DeviceSeconds;
        if (Math.Abs(_networkOffset) < 1)
            _networkOffset = 0; // it tells whole seconds: less than one of them is no difference
        (_sinceAnswer, _needForceRetry) = (0, false);
    }

    private void ntpHttpFailEvent()
    {
        if (_step != NTPManagerStep.Synchronize)
            return; // it was only to be compared

        SetStep(NTPManagerStep.Fail); // at once, or the next attempt would pass for the one that has just failed
        (_sinceAnswer, _needForceRetry) = (_needForceRetry ? RetryDelay : 0, false); // a machine that wakes up may lack its network for a moment
    }

    private void updateRetry()
    {
        if (_step == NTPManagerStep.Synchronize || _nextStep != null)
            return;

        _sinceAnswer += Time.UnscaledDelta;
        if (_needForceRetry || _step == NTPManagerStep.None || _step == NTPManagerStep.Fail && _sinceAnswer >= RetryDelay)
        {
            synchronizeTime();
        }
        else if (Math.Abs(_networkOffset) >= MaxNetworkOffset && _sinceAnswer >= RetryDelay)
        {
            _sinceAnswer = 0;
            ntpHttpObject.request(); // meanwhile the game goes on with the time that it has
        }
    }

    /// <summary>Asks for the time again when the network is back.</summary>
    private void checkConnection()
    {
        var (was, now) = (_wasConnected, ConnectionEnabled);
        _wasConnected = now;
        if (now && !was && canRetry)
            synchronizeTime();
    }

    private void checkZeroTime()
    {
        if (time <= _zeroTimeStamp + _zeroTimeSensitivity)
        {
            _zeroTimeStamp = Math.Min(_zeroTimeStamp, ZeroTimeStamp); // the clock may have been set back
            return;
        }

        passZeroTime?.Invoke();
        _zeroTimeStamp = ZeroTimeStamp;
    }
}
