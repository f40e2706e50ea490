/*
 * Keeps the running calls by tag and turns them into one on/off signal that the player is waiting.
 * A request enters through addRequest whenever it is sent, and leaves through one of the remove
 * methods after its own listeners were told of the end. Calls of type Always count at once, those
 * of type Delay when the timer finds them overdue.
 */
namespace Game.Net;

/// <summary>When the player is shown that a call is running.</summary>
public enum HttpIndicatorType { None, Always, Delay }

public static class NetworkNotification
{
    public const string NetworkLoading = "NetworkLoading";
    public const string NetworkLoadingText = "NetworkLoadingText";
}

/// <summary>The running calls. Tells when the player should be shown that he is waiting for the server.</summary>
public sealed class HttpManager : Singleton<HttpManager>
{
    private readonly Dictionary<string, HttpRequest> _requests = [];
    private int _showIndicatorCount;
    private bool _showIndicator;

    public event OnHttpAction<HttpRequest>? requestSuccEvent;

    public event OnHttpAction<HttpRequest>? requestFailEvent;

    public void addRequest(HttpRequest request)
    {
        _requests[request.tag] = request;
        if (request.indicatorType == HttpIndicatorType.Always)
            Count(request);
    }

    public void removeRequestBySucc(HttpRequest request)
    {
        Remove(request);
        requestSuccEvent?.Invoke(request);
    }

    public void removeRequestByFail(HttpRequest request)
    {
        Remove(request);
        requestFailEvent?.Invoke(request);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        UITimers.Add(1, 0, checkTimeOut);
    }

    protected override void OnDestroyed()
    {
        UITimers.Remove(checkTimeOut);
        requestSuccEvent = requestFailEvent = null;
        base.OnDestroyed();
    }

    private void checkTimeOut()
    {
        foreach (var request in _requests.Values)
        {
            // The wait runs from the latest send, so a repeat restarts it: sent at 10.0 with a
            // delay of 0.5, a call counts from the first check at 10.5 or later.
            if (request.indicatorType == HttpIndicatorType.Delay && request.sendTime + request.indicatorDelay <= Time.SinceStart)
                Count(request);
        }
    }

    private void Count(HttpRequest request)
    {
        // Each object counts once, however often it is sent or checked, so Remove subtracts just
        // what was added here.
        if (request.showIndicator)
            return;

        request.showIndicator = true;
        setIndicatorCount(_showIndicatorCount + 1);
    }

    /// <summary>
    /// Needs the final status to be set first. If a listener has begun a new call, that status is
    /// Send, and the entry and its count stay.
    /// </summary>
    private void Remove(HttpRequest request)
    {
        if (request.status == HttpStatus.Send)
            return; // another call of this kind is still running

        if (request.showIndicator)
        {
            request.showIndicator = false;
            setIndicatorCount(_showIndicatorCount - 1);
        }

        _requests.Remove(request.tag);
    }

    private void setIndicatorCount(int count)
    {
        _showIndicatorCount = count;
        // Posts only when the state changes: the counts 0, 1, 2, 1, 0 give one true and one false.
        if (_showIndicator == count > 0)
            return;

        _showIndicator = count > 0;
        NotificationCenter.Default.Post(NetworkNotification.NetworkLoading, null, _showIndicator);
    }
}
