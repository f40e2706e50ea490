namespace EducationUI;

/// <summary>The heartbeat: asks the server once a minute whether it is about to close, or the player has logged in elsewhere.</summary>
public partial class EducationNode
{
    private const float _heartDelay = 60;

    private float _currentHeartDelay;

    /// <summary>True while an answer is awaited, and when no more questions are sent during this visit.</summary>
    private bool _checkHeart;

    private void startHeart()
    {
        _checkHeart = false;
        _currentHeartDelay = 0;
        Scope.HearCall(HttpUtils.Instance.heartRequest, HeartRequest_RequestSuccEvent, HeartRequest_RequestFailEvent);
    }

    private void lateUpdateHeart()
    {
        if (_checkHeart)
            return;

        _currentHeartDelay += Time.UnscaledDelta;
        if (_currentHeartDelay < _heartDelay)
            return;

        _currentHeartDelay = 0;
        _checkHeart = true;
        HttpUtils.Instance.heartRequest.request();
    }

    private void HeartRequest_RequestSuccEvent(HttpRequest request)
    {
        _checkHeart = false;
        if (HttpUtils.Instance.heartRequest.answer.Data is not { } told)
            return;

        if (told.Status is ServerNoticeType.maintain or ServerNoticeType.notice)
        {
            Global.Instance.reloadNotice(told.Status, told.Version, told.Title, told.Content, told.Begintime, told.Endtime);
            return;
        }

        Global.Instance.removeNotice();
        if (VersionUtils.CompareAppVersion(told.Version))
            Stop(PopupNodeOption.UpgradeVersionWindow);
    }

    private void HeartRequest_RequestFailEvent(HttpRequest request)
    {
        _checkHeart = false;
        if (request.responseParam.status == SessionStatus.PlaysElsewhere)
        {
            Stop(PopupNodeOption.AccountOffline);
        }
        else if (request.responseParam.status == SessionStatus.LoginEnded && AccountDataHandler.Instance.dataRoot is { } account)
        {
            _checkHeart = true;
            Scope.Fresh(account).Listen(account, it => it.loginFinishAction += LoginFinishEvent);
            account.loginStart();
        }
    }

    private void LoginFinishEvent(bool result, bool isRealNameVerified, bool isAdult) => _checkHeart = false;

    /// <summary>Stops the heartbeat, because the player has to log in again.</summary>
    private void Stop(PopupNodeOption reason)
    {
        _checkHeart = true;
        PopupManager.Instance.AddPopupOption(reason);
        PopupManager.Instance.TriggerPopupOption();
    }
}
