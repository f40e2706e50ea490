/*
 * Polls through a small state machine. EducationNode calls start, then update every frame, and
 * stop at the end; start and stop must pair up, since they add and remove the handlers on the
 * shared request. Leaving Idle while a request runs keeps update from sending a second one, and
 * either handler returns to Idle with the next wait.
 */
namespace Game.Meta;

/// <summary>
/// Asks the server once a minute which reward channels are closed. Until an answer arrives, the last one stays valid.
/// </summary>
public sealed partial class RewardChannelRequestObj : EducationObject
{
    private const float Interval = 60;

    /// <summary>Seconds to wait after a failed request.</summary>
    private const float AfterFailure = 5;

    private float currentDelay, delay;
    private bool needRequestImmediate;

    public RewardChannelRequestStatus status { get; private set; }

    public override void start()
    {
        needRequestImmediate = false;
        HttpUtils.Instance.rewardChannelRequest.requestSuccEvent += onRequestSucc;
        HttpUtils.Instance.rewardChannelRequest.requestFailEvent += onRequestFail;
        // The first request also waits a full interval, unless needRequestImmediate is set.
        runIdle(Interval);
    }

    public override void update(float dt)
    {
        if (status != RewardChannelRequestStatus.Idle)
            return;

        currentDelay += dt;
        if (currentDelay < delay && !needRequestImmediate)
            return;

        needRequestImmediate = false;
        status = RewardChannelRequestStatus.Request;
        HttpUtils.Instance.rewardChannelRequest.request();
    }

    public override void stop()
    {
        status = RewardChannelRequestStatus.None;
        // HttpUtils may already be gone at this point, and then there is nothing to unsubscribe
        // from.
        if (HttpUtils.Instance is not { } http)
            return;

        http.rewardChannelRequest.requestSuccEvent -= onRequestSucc;
        http.rewardChannelRequest.requestFailEvent -= onRequestFail;
    }

    private void runIdle(float seconds) => (status, currentDelay, delay) = (RewardChannelRequestStatus.Idle, 0, seconds);

    private void onRequestSucc(HttpRequest request)
    {
        if (status != RewardChannelRequestStatus.Request)
            return;

        // The answer replaces the closed channels instead of adding to them, so a channel it no
        // longer names is open again.
        RewardChannelDataHandler.Instance.dataRoot.reloadDataByModel(HttpUtils.Instance.rewardChannelRequest.answer.Data ?? new());
        runIdle(Interval);
    }

    private void onRequestFail(HttpRequest request)
    {
        if (status == RewardChannelRequestStatus.Request)
            runIdle(AfterFailure);
    }
}

public enum RewardChannelRequestStatus { None, Idle, Request }
