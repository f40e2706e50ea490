using Messages;

namespace Game.State;

/// <summary>
/// Fetches from the server when events are open, again whenever one opens or closes, and moves everything that runs by periods on
/// to the current one.
/// </summary>
partial class EducationData
{
    private const float OpenRetrySeconds = 10;

    private float _currentOpenDelay;

    public event Action<OpenData>? openGetSuccAction;

    /// <summary>All opening times are known, and all features have moved on to their current periods.</summary>
    public event Action? allOpenGetSuccAction;

    public OpenDataRoot openDataRoot => OpenDataHandler.Instance.dataRoot;

    public bool needOpenGetByNext { get; private set; }

    public void saveOpen() => addCacheData("open");

    public void openGetSuccByRequest(IDictionary<int, OpenGetModel> models)
    {
        var (known, now) = (openDataRoot.UserNumber, accountData?.orderId ?? 0);
        openDataRoot.UserNumber = now;
        foreach (var (id, model) in models)
        {
            if (openDataRoot.getData(id) is not { } window)
                continue;

            window.CountFor(model, isOtherServer: known != 0 && known != now);
            MailGoalsOfEndedRun(id, model);
            window.reloadByModel(model);
            openGetSuccAction?.Invoke(window);
        }

        needOpenGetByNext = false;
        openGetSucc();
        saveOpen();
    }

    private void startOpen()
    {
        if (OpenDataHandler.Instance.dataRoot == null)
            return; // the module is not listed

        OnAnswer(HttpUtils.Instance?.openGetRequest, request => openGetSuccByRequest(request.answer.Datas));
        AskAtStart(AllGet.GetOpen, all => openGetSuccByRequest(all.OpenDatas));
        needOpenGetByNext = true;
        Scope.Listen(openDataRoot, it => it.reachEndTimeAction += openReachEndTimeAction);
        Scope.Listen(hdUnlockSystemData, it => it.unlockSystemAction += _ => RenewEvents());
    }

    private void updateOpen()
    {
        _currentOpenDelay += Time.UnscaledDelta;
        if (_currentOpenDelay < OpenRetrySeconds)
            return;

        _currentOpenDelay = 0;
        if (needOpenGetByNext)
            SendUnlessOut(HttpUtils.Instance?.openGetRequest);
    }

    private void openReachEndTimeAction()
    {
        (PopupManager.Instance.GetTopWindow() as TillWindow)?.CloseBtnEvent(); // the day or season that it sells for is over
        SendUnlessOut(HttpUtils.Instance?.openGetRequest);
        needOpenGetByNext = true;
    }

    private void openGetSucc()
    {
        SetNextHD();
        RenewEvents();
        setNextTaskPeriods();
        statDTMRDL();
        FollowBattlePassSeason();
        setNextAlbum();
        unlockWeekHDSystem();
        raceHDOpenGetSucc();
        allOpenGetSuccAction?.Invoke();
    }
}
