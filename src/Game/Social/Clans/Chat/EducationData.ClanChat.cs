/*
 * Once the clan system is unlocked, startTIM logs in to the chat, and handleTimGroup then creates
 * or joins the clan's group, one call at a time. Each result stores the progress in
 * clanData.timStatus and may call handleTimGroup for the next step, until Join is reached. Texts
 * and notices all go through SendLine, which adds the player's name, avatar and role and passes
 * the JSON to TIMManager. A result goes to the caller's callback or, without one, to
 * sendTextToIMSuccAction.
 */
namespace Game.State;

/// <summary>Joins the clan's chat group, and sends the lines of the player and his game.</summary>
partial class EducationData
{
    /// <summary>Whether the answer to creating or joining the group is awaited.</summary>
    private bool _handleTimGroup;

    /// <summary>Raised with the result of a line that was sent without a callback.</summary>
    public event TIMCallback? sendTextToIMSuccAction;

    /// <summary>
    /// Without a TIMManager the player counts as logged out, so code behind timLogined may use the
    /// instance without a null check.
    /// </summary>
    public TIMLoginStatus timLoginStatus => TIMManager.Instance?.getLoginStatus() ?? TIMLoginStatus.LoggedOut;

    public bool timLogined => timLoginStatus == TIMLoginStatus.LoggedIn;

    /// <summary>Logged as a warning only: a chat call fails whenever the network does, so it is no error of the program.</summary>
    public static void LogChatFailure(string call, int code, string desc, string jsonParam, string userData)
    {
        if (code != ChatCode.Done)
            Log.Warning($"{call},code:{code},desc:{desc},jsonParam:{jsonParam},userData:{userData}");
    }

    /// <param name="number">See <see cref="TIMManager.sendTextToGroup"/>.</param>
    public void sendTextToIM(string groupId, string text, TIMCallback? callback = null, long number = 0)
    {
        // An empty text is dropped without calling back, so a caller that waits for its callback
        // must test the text first.
        if (text != "")
            SendLine(groupId, TimMsgObj.TypeText, callback, number, ("txt", text));
    }

    /// <param name="mId">One of the notices of <see cref="TimMsgObj"/>.</param>
    public void sendMsgToIM(string groupId, string text, int mId, int eId = 0, int endTime = 0, TIMCallback? callback = null) =>
        SendLine(groupId, TimMsgObj.TypeMsg, callback, 0,
            ("txt", text == "" ? null : text), ("mId", mId), ("eId", eId > 0 ? eId : null), ("et", endTime > 0 ? endTime : null));

    public void sendJoinMsgToIM(string groupId) => sendMsgToIM(groupId, "", TimMsgObj.MsgIdJoin);

    /// <summary>
    /// The text of this notice is the name of the member concerned, which TimMsgObj shows as the
    /// second name. The notices of role changes below do the same.
    /// </summary>
    public void sendTickMsgToIM(string groupId, string name) => sendMsgToIM(groupId, name, TimMsgObj.MsgIdTick);

    public void sendUpdateRoleToGMMsgToIM(string groupId, string name) =>
        sendMsgToIM(groupId, name, TimMsgObj.MsgIdUpdateRoleToGM);

    public void sendUpdateRoleToNormalMsgToIM(string groupId, string name) =>
        sendMsgToIM(groupId, name, TimMsgObj.MsgIdUpdateRoleToNormal);

    public void sendUpdateRoleToAdminMsgToIM(string groupId, string name) =>
        sendMsgToIM(groupId, name, TimMsgObj.MsgIdUpdateRoleToAdmin);

    public void sendMysteryTrialMsgToIM(int equipmentId, int endTime) =>
        TellClan(TimMsgObj.MsgIdMysteryTrial, equipmentId, endTime);

    public void sendGetQ5EquipmentMsgToIM(int equipmentId) => TellClan(TimMsgObj.MsgIdGetQ5Equipment, equipmentId);

    private void TellClan(int mId, int equipmentId, int endTime = 0)
    {
        // Outside a clan there is nobody to tell, and nothing is sent.
        if (ClanDataHandler.Instance.dataRoot is { hasClan: true } clan)
            sendMsgToIM(clan.clanGroupName, "", mId, equipmentId, endTime);
    }

    /// <param name="content">Keys without a value are left out.</param>
    private void SendLine(string groupId, int type, TIMCallback? callback, long number, params (string Key, object? Value)[] content)
    {
        // Without a group nothing is sent and no callback comes.
        if (groupId == "")
            return;

        // TimMsgObj.GetObj reads these keys, so both must change together. A missing avatar is
        // sent as 0 and a missing role as Normal.
        var line = new Dictionary<string, object?>
        {
            ["t"] = type,
            ["n"] = playerData.showName,
            ["aId"] = playerData.curAvatar?.id ?? 0,
            ["rId"] = clanData.model?.Player?.Role ?? UserClanRole.Normal,
        };
        foreach (var (key, value) in content.Where(static entry => entry.Value != null))
            line[key] = value;
        // A caller's own callback takes the place of sendTextCallback, so the event is then not
        // raised and the caller must show the line himself.
        TIMManager.Instance?.sendTextToGroup(groupId, JsonParse.SerializeObject(line), callback ?? sendTextCallback, number);
    }

    private void sendTextCallback(int code, string desc, string jsonParam, string userData)
    {
        LogChatFailure(nameof(sendTextCallback), code, desc, jsonParam, userData);
        // Raised after a failure too; the listener then finds no lines in an empty jsonParam.
        sendTextToIMSuccAction?.Invoke(code, desc, jsonParam, userData);
    }

    private void startTIM()
    {
        // No callback comes after a logout, so a flag left over from an earlier session would
        // block the joining for good.
        _handleTimGroup = false;
        Scope.OnceUnlocked(clanUnlockSystemData, onTimClanUnlock);
        Scope.Defer(static () => TIMManager.Instance?.logout());
    }

    private void onTimClanUnlock()
    {
        if (HttpUtils.Instance != null && HttpConfig.userToken != "")
            TIMManager.Instance?.login(HttpConfig.userId, loginTIMResult);
    }

    private void loginTIMResult(int code, string desc, string jsonParam, string userData)
    {
        LogChatFailure(nameof(loginTIMResult), code, desc, jsonParam, userData);
        // Also called after a refused login, where timLogined is false and stops it at once.
        handleTimGroup();
    }

    /// <summary>Takes the next step of joining the group. Each record of the clan calls it again.</summary>
    private void handleTimGroup()
    {
        // Leaves while a call is under way, before the login, without a loaded clan, or once the
        // group is joined. This makes it harmless to call at any time.
        if (_handleTimGroup || !timLogined || clanData is not { hasClan: true, model: not null, timStatus: < ClanTimStatus.Join })
            return;

        // Set before the call and cleared first thing in both results, since these may call
        // handleTimGroup again.
        _handleTimGroup = true;
        // The admin creates the group while no status is stored. Everyone else joins, and so does
        // the admin after creating.
        if (clanData is { Role: UserClanRole.Admin, timStatus: ClanTimStatus.None })
            TIMManager.Instance.groupCreate(clanData.clanGroupName, createTIMGroupResult);
        else
            TIMManager.Instance.groupJoin(clanData.clanGroupName, joinTIMGroupResult);
    }

    private void createTIMGroupResult(int code, string desc, string jsonParam, string userData)
    {
        _handleTimGroup = false;
        // An existing group is as good as a created one. After any other failure the status stays,
        // so the next call of handleTimGroup tries the same step again.
        if (code is not (ChatCode.Done or ChatCode.GroupExists))
            LogChatFailure(nameof(createTIMGroupResult), code, desc, jsonParam, userData);
        else if (TrySetTimStatus(userData, ClanTimStatus.Create))
            handleTimGroup();
    }

    private void joinTIMGroupResult(int code, string desc, string jsonParam, string userData)
    {
        _handleTimGroup = false;
        switch (code)
        {
            case ChatCode.Done or ChatCode.AlreadyMember:
                // The join is announced only if the player is still in that clan; userData is the
                // group the call was made for.
                if (TrySetTimStatus(userData, ClanTimStatus.Join))
                    sendJoinMsgToIM(userData);
                break;
            case ChatCode.GroupGone or ChatCode.NoSuchGroup:
                // The group is missing, so the admin goes back to None, which makes handleTimGroup
                // create it again. For other members the status stays, and a later call tries to
                // join once more.
                if (clanData.Role == UserClanRole.Admin && TrySetTimStatus(userData, ClanTimStatus.None))
                    handleTimGroup();
                break;
            default:
                LogChatFailure(nameof(joinTIMGroupResult), code, desc, jsonParam, userData);
                break;
        }
    }

    /// <returns>False if he has left that group's clan meanwhile.</returns>
    private bool TrySetTimStatus(string groupId, ClanTimStatus status)
    {
        // The answer may come after a change of clan, and its result must not be stored for the
        // new one.
        if (groupId != clanData.clanGroupName)
            return false;

        clanData.timStatus = status;
        saveClan();
        return true;
    }

    private void QuitTimGroup(string groupId)
    {
        if (timLogined)
            TIMManager.Instance.groupQuit(groupId, quitTIMGroupResult);
    }

    private static void quitTIMGroupResult(int code, string desc, string jsonParam, string userData) =>
        LogChatFailure(nameof(quitTIMGroupResult), code, desc, jsonParam, userData);
}
