namespace EducationUI;

/// <summary>
/// The heartbeat: asks the server whether it is about to close, or the player has logged in elsewhere. It is quick, since this game saves nothing
/// from that login on.
/// </summary>
public partial class EducationNode
{
    private const float _heartDelay = 5;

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
        {
            _checkHeart = true; // the player has to log in again
            PopupManager.Instance.AddPopupOption(PopupNodeOption.UpgradeVersionWindow);
            PopupManager.Instance.TriggerPopupOption();
        }
    }

    private void HeartRequest_RequestFailEvent(HttpRequest request)
    {
        _checkHeart = false;
        if (request.responseParam.status == SessionStatus.PlaysElsewhere)
        {
            _checkHeart = request.isOfThisLogin; // the hub tells the player
        }
        else if (request.responseParam.status == SessionStatus.LoginEnded && AccountDataHandler.Instance.dataRoot is { } account)
        {
            _checkHeart = true;
            Scope.Fresh(account).Listen(account, it => it.loginFinishAction += LoginFinishEvent);
            account.loginStart();
        }
    }

    private void LoginFinishEvent(bool result, bool isRealNameVerified, bool isAdult) => _checkHeart = false;
}
