using Messages;

namespace Game.Social;

/// <summary>The steps of joining the clan's chat group.</summary>
public enum ClanTimStatus
{
    None = 0,
    Create = 1,
    Join = 2,
}

/// <summary>What a clan record from the server has changed.</summary>
public enum ClanGetResult
{
    None = 0,
    Get = 1,
    BeTicked = 2, // expelled
    Quit = 3,
}

/// <summary>The player's clan: the server's last record of it, and the player's own data.</summary>
public sealed partial class ClanData : UnitSimpleData<ClanConfig>, IUpdateTimeObject
{
    private ClanExpObject progress;

    public event Action? newStatusChangeEvent;

    public event Action<ClanData>? joinAction;

    /// <summary>Raised when a record has been applied.</summary>
    public event Action<ClanData>? updateAction;

    /// <summary>Gets the name of his former chat group, and whether he was expelled.</summary>
    public event Action<ClanData, string, bool>? quitAction;

    /// <summary>Raised while the rewards of the week's tasks can still be claimed.</summary>
    public event Action? WeekEnding;

    /// <summary>He was expelled. Raised while the rewards of his tasks can still be claimed.</summary>
    public event Action? Expelled;

    /// <summary>Raised every second while he is in a clan.</summary>
    public event Action<ClanData, int>? updateByNtpTimeAction;

    /// <summary>0 for none.</summary>
    [Saved("cid")] public int clanId { get; private set; }

    public bool hasClan => clanId > 0;

    /// <summary>Whether he has asked to found a clan and not paid for one yet. The server may have founded it already.</summary>
    [Saved("fd")] public bool IsFounding { get; set; }

    /// <summary>Not saved: null until the server has answered, also for a member.</summary>
    public ClanModel? model { get; private set; }

    /// <summary>By user id.</summary>
    public Dictionary<string, ClanMemModel> mems { get; private set; } = null!;

    /// <summary>The player's role, one of <see cref="UserClanRole"/>.</summary>
    public int Role => model?.Player?.Role ?? UserClanRole.None;

    /// <summary>The open requests for chips.</summary>
    public Dictionary<long, ClanDonateModel> donateModels { get; private set; } = null!;

    public bool isNew { get; private set; }

    public string redPointKey => RedPointKey.Clan;

    [Saved("ts")] public ClanTimStatus timStatus { get; set; }

    public string clanGroupName =>
        EnvUtils.IsDev() ? $"{clanId}_dev_chartRoom"
        : EnvUtils.IsPreview() ? $"{clanId}_preview_chartRoom"
        : $"{clanId}_and_prod_chartRoom_{EnvUtils.Region}";

    /// <summary>Contributions that have not been uploaded, by key.</summary>
    public Dictionary<string, double> datas { get; private set; } = null!;

    /// <summary>Contributions that are being uploaded. They stay together until the server has answered.</summary>
    public Dictionary<string, double> tmpDatas { get; private set; } = null!;

    /// <summary>The <see cref="CallNumber"/> of those that are being uploaded; 0 without any.</summary>
    [Saved("un")] public long UploadNumber { get; private set; }

    public bool HasUpload => datas.Count + tmpDatas.Count > 0;

    public Dictionary<int, ClanPerTaskData> perTasks { get; private set; } = null!;

    public Dictionary<int, ClanMemTaskData> memTasks { get; private set; } = null!;

    public List<ClanPerTaskData> perTaskList { get; private set; } = [];

    public List<ClanMemTaskData> memTaskList { get; private set; } = [];

    public ClanDonateData donate { get; private set; } = null!;

    public ClanStoreData store { get; private set; } = null!;

    /// <summary>The number of the clan's week.</summary>
    [Saved("p")] public int period { get; private set; }

    /// <summary>Its end, in server seconds.</summary>
    [Saved("ptt")] public int periodTargetTime { get; private set; }

    /// <summary>The clan's total experience.</summary>
    public double exp
    {
        get;
        private set => (field, progress) = (value, getExpObjByExp(value));
    }

    public int level => progress.level;

    public double currentLevelExp => progress.currentLevelExp;

    public double levelExp => progress.levelExp;

    /// <summary>Number of other members' mystery trials when he last looked at the list.</summary>
    public int currentTrialNums { get; set; }

    /// <summary>Number of applications when he last looked at the list.</summary>
    public int currentJoinNums { get; set; }

    /// <summary>
    /// The member tasks that he has claimed, by clan and period. They are kept when he leaves, so that rejoining pays nothing twice.
    /// </summary>
    public Dictionary<int, Dictionary<int, List<int>>> memTaskCompleteIds { get; private set; } = null!;

    /// <summary>Runs until midnight.</summary>
    public UpdateTimeObject timeObj { get; private set; } = null!;

    public ClanExpObject getExpObjByExp(double exp) => config.LevelOf(exp);

    /// <param name="byTicked">Whether he was expelled, if the record says that he has no clan.</param>
    public ClanGetResult reloadByModel(ClanModel? model, bool byTicked = true)
    {
        if (model == null || model.Id < 0)
            return ClanGetResult.None;

        if (model.Id == 0 && hasClan)
        {
            quitClan(byTicked);
            return byTicked ? ClanGetResult.BeTicked : ClanGetResult.Quit;
        }

        if (model.Id == 0)
            return ClanGetResult.Get;

        // He may have been expelled from one clan and accepted by another between two answers.
        if (model.Id != clanId)
        {
            quitClan();
            joinClan(model);
        }

        updateModel(model);
        return ClanGetResult.Get;
    }

    public void quitClan(bool byTicked = true)
    {
        if (!hasClan)
            return;

        if (byTicked)
            Expelled?.Invoke();
        var groupName = clanGroupName;
        (model, clanId, timStatus, exp, period, periodTargetTime) = (null, 0, ClanTimStatus.None, 0, 0, 0);
        mems.Clear();
        donateModels.Clear();
        datas.Clear();
        tmpDatas.Clear();
        UploadNumber = 0;
        perTaskList.ForEach(static task => task.quitClan());
        memTaskList.ForEach(static task => task.quitClan());
        trial.quitClan();
        curr.clear();
        quitAction?.Invoke(this, groupName, byTicked);
    }

    /// <summary>An empty map changes nothing.</summary>
    public void reloadDonateModels(IDictionary<long, ClanDonateModel> requests)
    {
        if (requests.Count == 0)
            return;

        donateModels.Clear();
        foreach (var (id, request) in requests)
        {
            if (request.EndTime >= NTPManager.Instance.time && request.Count != config.donate.maxCount)
                donateModels[id] = request;
        }
    }

    public void addCount(string key, double cnt) => datas[key] = datas.GetValueOrDefault(key) + cnt;

    /// <summary>The player's contributions to the task that the server has not confirmed.</summary>
    public double PendingOf(ClanMemTaskData task) => datas.GetValueOrDefault(task.key) + tmpDatas.GetValueOrDefault(task.key);

    /// <summary>Takes the contributions of the next upload, unless the last one has to be repeated.</summary>
    public void BeginUpload()
    {
        if (tmpDatas.Count > 0)
            return;

        (tmpDatas, datas, UploadNumber) = (datas, [], CallNumber.Next());
    }

    /// <summary>Called when the server has counted an upload.</summary>
    public void EndUpload(long sent)
    {
        if (sent != UploadNumber)
            return; // of a clan that he has left meanwhile

        tmpDatas.Clear();
        UploadNumber = 0;
    }

    /// <summary>Whether he would give up a reward by leaving the clan: of a task, or of the boss.</summary>
    public bool HasRewardsToCome => trial.model is { Count: > 0 }
        || curr.status is not (ClanTrialSelfDataStatus.None or ClanTrialSelfDataStatus.NeedAckReward or ClanTrialSelfDataStatus.AckComplete)
        || perTaskList.Exists(static task => task.status is ClanPerTaskStatus.Cooldown or ClanPerTaskStatus.CanClaim)
        || memTaskList.Exists(static task => task.status == ClanMemTaskStatus.Unlock);

    public bool HasClaimed(ClanMemTaskData task) =>
        memTaskCompleteIds.GetValueOrDefault(clanId)?.GetValueOrDefault(period)?.Contains(task.id) == true;

    public void NoteClaim(ClanMemTaskData task)
    {
        if (HasClaimed(task))
            return;

        memTaskCompleteIds.TryAdd(clanId, []);
        memTaskCompleteIds[clanId].TryAdd(period, []);
        memTaskCompleteIds[clanId][period].Add(task.id);
    }

    public void setNew(bool value)
    {
        if (isNew == value)
            return;

        isNew = value;
        newStatusChangeEvent?.Invoke();
    }

    public bool updateByNtpTime(int ntpTime)
    {
        var changed = false;
        if (hasClan)
        {
            foreach (var task in perTaskList)
                task.updateByNtpTime(ntpTime);
            foreach (var (id, request) in donateModels)
            {
                if (request.EndTime < ntpTime)
                    donateModels.Remove(id);
            }

            changed = timeObj.updateByNtpTime(ntpTime);
            updateByNtpTimeAction?.Invoke(this, ntpTime);
        }

        return changed | donate.updateByNtpTime(ntpTime) | trial.updateByNtpTime(ntpTime) | store.updateByNtpTime(ntpTime);
    }

    private void startEvent()
    {
        memSuitUseCounts.Clear();
        donate.donateCount = 0;
    }

    private void joinClan(ClanModel model)
    {
        (this.model, clanId, timStatus, period, periodTargetTime) = (model, model.Id, ClanTimStatus.None, 0, 0);
        joinAction?.Invoke(this);
        perTaskList.ForEach(static task => task.joinClan());
        memTaskList.ForEach(static task => task.joinClan());
    }

    private void updateModel(ClanModel model)
    {
        if (model.Period <= 0)
            return;

        (this.model, exp) = (model, model.Exp);
        mems.Clear();
        foreach (var member in model.Mems)
            mems[member.UserId] = member;

        if (model.Period != period)
            BeginPeriod(model);

        UpdateTasks(model.MemTasks);
        trial.updateByModel(model.Trial);
        reloadDonateModels(model.Donates);
        updateAction?.Invoke(this);
    }

    private void UpdateTasks(IDictionary<int, ClanMemTaskModel> records)
    {
        foreach (var (taskId, record) in records)
        {
            if (memTasks.TryGetValue(taskId, out var task))
                task.updateByModel(record, this);
            else
                Log.Error($"mem task not found:{taskId}");
        }
    }

    private void BeginPeriod(ClanModel model)
    {
        if (period > 0)
        {
            curr.AwaitRewardOf(period, periodTargetTime);
            if (model.LastPeriod == period)
                UpdateTasks(model.LastMemTasks); // the others may have finished some since he has last looked
            WeekEnding?.Invoke();
        }

        (period, periodTargetTime) = (model.Period, model.PeriodTargetTime);
        foreach (var task in memTaskList)
        {
            task.reset();
            datas.Remove(task.key);
            tmpDatas.Remove(task.key);
        }

        foreach (var claims in memTaskCompleteIds.Values)
        {
            foreach (var ended in claims.Keys.Where(one => one < period).ToList())
                claims.Remove(ended);
        }
    }
}
