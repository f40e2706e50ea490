namespace EducationUI;

/// <summary>
/// The heartbeat: asks the server whether it is about to close, or the player has logged in elsewhere. It is quick, since this game saves nothing
/// from that login on.
/// </summary>
public partial class EducationNode
{
    private const float _heartDelay = 5;

    private void startHeart()
    {
        Scope.HearCall(HttpUtils.Instance.heartRequest, HeartRequest_RequestSuccEvent, HeartRequest_RequestFailEvent);
        AskLater();
    }

    /// <summary>Each answer leads to the next question, unless the player has to log in again.</summary>
    private void AskLater() => Scope.Fresh(nameof(AskLater)).After(_heartDelay, HttpUtils.Instance.heartRequest.request);

    private void HeartRequest_RequestSuccEvent(HttpRequest request)
    {
        switch (HttpUtils.Instance.heartRequest.answer.Data)
        {
            case { Status: ServerNoticeType.maintain or ServerNoticeType.notice } notice:
                Global.Instance.reloadNotice(notice.Status, notice.Version, notice.Title, notice.Content, notice.Begintime, notice.Endtime);
                break;
            case { } told:
                Global.Instance.removeNotice();
                if (!VersionUtils.CompareAppVersion(told.Version))
                    break;

                PopupManager.Instance.AddPopupOption(PopupNodeOption.UpgradeVersionWindow);
                PopupManager.Instance.TriggerPopupOption();
                return;
        }

        AskLater();
    }

    private void HeartRequest_RequestFailEvent(HttpRequest request)
    {
        var status = request.responseParam.status;
        if (status == SessionStatus.PlaysElsewhere && request.isOfThisLogin)
            return; // the hub tells the player

        if (status == SessionStatus.LoginEnded && AccountDataHandler.Instance.dataRoot is { } account)
        {
            Scope.Fresh(account).Listen(account, it => it.loginFinishAction += (_, _, _) => AskLater());
            account.loginStart();
            return;
        }

        AskLater();
    }
}
