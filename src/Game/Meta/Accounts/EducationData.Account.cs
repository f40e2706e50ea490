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

        OnFailure(http.packUpdateRequest, OnMaybeReplaced);
        OnFailure(http.heartRequest, OnMaybeReplaced);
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

    /// <summary>
    /// When the player has gone on playing on another machine: drops unsent changes, as they would replace his newer progress.
    /// </summary>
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
