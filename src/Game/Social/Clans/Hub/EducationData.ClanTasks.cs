namespace Game.State;

/// <summary>The steps of uploading a member's contributions.</summary>
public static class ClanUpdateStatus
{
    public const int None = 0;
    public const int Start = 1; // counts wait
    public const int Stay = 2; // they are on their way
}

/// <summary>
/// The clan's tasks. The player's contributions to them, and to the clan's experience, are collected and uploaded in batches.
/// </summary>
partial class EducationData
{
    /// <summary>Seconds until a failed upload is repeated, and seconds between the last contribution and the upload.</summary>
    private const float _clanUpdateDelay = 60, ClanCountDelay = 2;

    private int _clanUpdateStatus;
    private float _currentClanUpdateDelay;

    /// <summary>Raised with the player's contribution to a member task.</summary>
    public event Action<ClanMemTaskData, double>? stateClanMemberTaskEvent;

    /// <summary>By <see cref="TaskType"/>.</summary>
    public Dictionary<int, List<ClanMemTaskData>> clanMemTaskDatas { get; private set; } = [];

    public void addClanExp(double count) => addClanCount(Clan.ExpKey, count);

    public void addClanCount(string key, double count)
    {
        if (!clanData.hasClan)
            return;

        clanData.addCount(key, count);
        saveClan();
        checkClanUpdateStart();
        _currentClanUpdateDelay = _clanUpdateDelay - ClanCountDelay;
    }

    /// <summary>If it returns true, the caller gives the reward.</summary>
    public bool claimClanMemTask(ClanMemTaskData task)
    {
        if (!task.setClaim())
            return false;

        clanData.NoteClaim(task);
        statTaskParameters(null, TaskType.MPRW);
        saveClan();
        return true;
    }

    /// <summary>If it returns true, the caller gives the reward.</summary>
    public bool claimClanPerTask(ClanPerTaskData task)
    {
        if (!task.setClaim())
            return false;

        saveClan();
        if (task.config.type == TaskType.MPDZ)
            statTaskParameters(null, TaskType.MPDZ);
        statTaskParameters(null, TaskType.MPRW);
        return true;
    }

    public void setCooldownClanPerTask(ClanPerTaskData task)
    {
        task.setCooldown();
        saveClan();
    }

    private void startClanMemTask()
    {
        clanMemTaskDatas = clanData.memTaskList.GroupBy(static task => task.config.type)
            .ToDictionary(static tasks => tasks.Key, static tasks => tasks.ToList());
        Scope.Listen(this, it => it.statAction += statClanMemTask);
    }

    private void statClanMemTask(TaskParameters ps)
    {
        if (!clanData.hasClan || !isClanUnlock || !clanMemTaskDatas.TryGetValue(ps.type, out var tasks))
            return;

        foreach (var task in tasks)
        {
            var amount = task.statCount(ps, clanData.PendingOf(task));
            if (amount == 0)
                continue;

            addClanCount(task.key, amount);
            stateClanMemberTaskEvent?.Invoke(task, amount);
        }
    }

    private void startClanUpdate()
    {
        var upload = HttpUtils.Instance?.clanUpdateRequest;
        OnAnswer(upload, request =>
        {
            clanData.tmpDatas.Clear();
            EndClanUpload();
            TakeClan(request.answer.Data);
        });
        OnFailure(upload, _ =>
        {
            clanData.TakeBackUpload();
            EndClanUpload();
        });
        _clanUpdateStatus = ClanUpdateStatus.None;
        checkClanUpdateStart();
    }

    private void EndClanUpload()
    {
        _clanUpdateStatus = ClanUpdateStatus.None;
        checkClanUpdateStart();
        saveClan();
    }

    private void checkClanUpdateStart()
    {
        foreach (var task in clanData.memTaskList)
        {
            if (!task.canUploadCount)
                clanData.datas.Remove(task.key);
        }

        if (clanData.hasClan && clanData.datas.Count > 0 && _clanUpdateStatus == ClanUpdateStatus.None)
            (_clanUpdateStatus, _currentClanUpdateDelay) = (ClanUpdateStatus.Start, 0);
    }

    private void updateClanUpdate()
    {
        if (_clanUpdateStatus != ClanUpdateStatus.Start || (_currentClanUpdateDelay += Time.UnscaledDelta) < _clanUpdateDelay)
            return;

        // Leaving the clan or a new week may have cleared the contributions.
        if (clanData.datas.Count == 0 || HttpUtils.Instance is not { } http)
        {
            _clanUpdateStatus = ClanUpdateStatus.None;
            return;
        }

        _clanUpdateStatus = ClanUpdateStatus.Stay;
        foreach (var (key, count) in clanData.datas)
            clanData.tmpDatas[key] = count;
        clanData.datas.Clear();
        saveClan();
        http.clanUpdateRequest.request(clanData.clanId, clanData.tmpDatas);
    }
}
