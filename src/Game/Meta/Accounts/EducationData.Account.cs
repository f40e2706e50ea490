using LoadingUI;

namespace Game.State;

/// <summary>The player's account and name, and what happens when he changes to another game or machine.</summary>
partial class EducationData
{
    public bool hasBindAccount => accountData is { hasBindAccount: true };

    public void bindAccount(string accountBindType, bool force = false) => accountData?.bindAccount(accountBindType, force);

    public void switchAccount(string accountBindType) => accountData?.switchAccount(accountBindType);

    public void queryAccount(string accountBindType) => accountData?.queryAccount(accountBindType);

    public void udpateUserName(string name)
    {
        playerData.updateShowName(name);
        savePlayer();
    }

    /// <summary>Saves and stops saving: later changes must not get into the game that is played next.</summary>
    public void Leave()
    {
        StopSaving();
        packData.Clear();
        TIMManager.Instance?.logout(); // its calls would fail without the login
    }

    private void startAccount()
    {
        statUserProperty();
        if (HttpUtils.Instance is not { } http)
            return;

        Scope.Listen(HttpManager.Instance, it => it.requestFailEvent += OnMaybeReplaced);
        OnAnswer(http.nameVerifyHttpRequest, OnNameChecked);
        if (HttpConfig.userToken != "")
            http.nameVerifyHttpRequest.request(playerData.showName);
    }

    private void OnNameChecked(HttpRequest request)
    {
        if (HttpUtils.Instance.nameVerifyHttpRequest.answer.Data is not { Result: false } refused)
            return;

        playerData.updateHistoryIllegalName(refused.Content);
        udpateUserName(LocalizedUtils.StringForKey("违规昵称"));
        mainNode?.updateUserUI();
    }

    private void StopSaving()
    {
        SaveNow();
        clearSaveCache();
        uploads.Stop();
        Global.Instance.removeAllUpdateTime();
    }

    /// <summary>
    /// Any refused call may tell that the player has logged in on another machine. What the server doesn't have yet stays in the profile, and counts
    /// at the next login if the other game has uploaded nothing by then.
    /// </summary>
    private void OnMaybeReplaced(HttpRequest request)
    {
        if (_needStopSaveCache || request.responseParam.status != SessionStatus.PlaysElsewhere || !request.isOfThisLogin)
            return;

        StopSaving();
        PackDataHandler.Instance.SaveCacheData();
        LoadingNode.LoadingLoginType = LoadingLoginType.None;
        PopupManager.Instance.AddPopupOption(PopupNodeOption.AccountOffline);
        PopupManager.Instance.TriggerPopupOption();
    }
}
