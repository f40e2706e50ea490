using LoadingUI;

namespace Game.State;

/// <summary>The player's account and name, and what becomes of this game when he goes on with another one, or elsewhere.</summary>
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

    /// <summary>This visit is over for saving and sending: whatever still changes would spoil the game that is played next.</summary>
    public void Leave()
    {
        SaveNow();
        clearSaveCache();
        packData.Clear();
        packStatus = PackStatus.None;
        Global.Instance.removeAllUpdateTime();
    }

    private void startAccount()
    {
        statUserProperty();
        if (HttpUtils.Instance is not { } http)
            return;

        http.packUpdateRequest.requestFailEvent += OnMaybeReplaced;
        http.heartRequest.requestFailEvent += OnMaybeReplaced;
        http.nameVerifyHttpRequest.requestSuccEvent += OnNameChecked;
        if (HttpConfig.userToken != "")
            http.nameVerifyHttpRequest.request(playerData.showName);
    }

    private void stopAccount()
    {
        if (HttpUtils.Instance is not { } http)
            return;

        http.packUpdateRequest.requestFailEvent -= OnMaybeReplaced;
        http.heartRequest.requestFailEvent -= OnMaybeReplaced;
        http.nameVerifyHttpRequest.requestSuccEvent -= OnNameChecked;
    }

    private void OnNameChecked(HttpRequest request)
    {
        if (HttpUtils.Instance.nameVerifyHttpRequest.answer.Data is not { Result: false } refused)
            return;

        playerData.updateHistoryIllegalName(refused.Content);
        udpateUserName(LocalizedUtils.StringForKey("违规昵称"));
        mainNode?.updateUserUI();
    }

    /// <summary>He has gone on elsewhere. What is unsent here would, at the next start, count more than what he reaches there.</summary>
    private void OnMaybeReplaced(HttpRequest request)
    {
        if (request.responseParam.status != SessionStatus.PlaysElsewhere)
            return;

        Leave();
        PackDataHandler.Instance.SaveCacheData();
        LoadingNode.LoadingLoginType = LoadingLoginType.None;
        PopupManager.Instance.AddPopupOption(PopupNodeOption.AccountOffline);
        PopupManager.Instance.TriggerPopupOption();
    }
}
