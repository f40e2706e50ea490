using Messages;

namespace Game.State;

/// <summary>Mystery trials, which are found by spending tickets. They are reported to the server, so that the clan can join in.</summary>
partial class EducationData
{
    /// <summary>Seconds until a failed report is repeated.</summary>
    private const float MysteryReportDelay = 60;

    private readonly Scope mysteryScope = new();
    private float _currentMysteryDelay;

    /// <summary>The mysteries in the last report.</summary>
    private Dictionary<string, TrialSetQuery> reportedMysteries = [];

    public event Action<MysteryData>? openMysteryTrialEvent;

    public event Action<MysteryData>? endMysteryTrialEvent;

    public MysteryDataRoot mysteryDataRoot => MysteryDataHandler.Instance.dataRoot;

    public UnlockSystemData? mysteryUnlockSystemData => unlockSystemDataRoot.mysteryTrialUnlockData;

    /// <summary>A new mystery trial of that module that the player has not looked at yet.</summary>
    public TrialDataRoot? getNewMysteryTrial(string module) => trialModuleObject3.trialList
        .Select(static trial => (TrialDataRoot)trial.dataRoot)
        .FirstOrDefault(root => root.isNew && root.mysteryData?.config.module == module);

    /// <summary>The chips that it offers, without an amount.</summary>
    public SimpleRewardListConfig getMysteryTrialReward(MysteryData mysteryData) =>
        getMysteryTrialRewardByEquipmentId(mysteryData.equipment);

    public SimpleRewardListConfig getMysteryTrialRewardByEquipmentId(int id) =>
        [new SimpleRewardConfig(SimpleRewardType.EquipmentChip, id, 0)];

    /// <param name="curFloor">From 1.</param>
    public void addTrialEnterCount(string module, int curFloor, int energy)
    {
        if (mysteryUnlockSystemData is not { isUnlock: true })
            return;

        foreach (var mystery in mysteryDataRoot.dataList.Where(one => one.config.module == module))
            addMysteryCount(mystery, curFloor, energy);
    }

    public void addMysteryCount(MysteryData mystery, int curFloor, int energy)
    {
        if (mysteryDataRoot.addCount(mystery, curFloor, energy))
        {
            uploadMysteryData();
            if (getChapterObj(mystery.trial) is { } trial)
                ResumeMystery(trial, mystery.equipment);
            addTrialObjByMystery(mystery);
            openMysteryTrialEvent?.Invoke(mystery);
            sendMysteryTrialMsgToIM(mystery.equipment, mystery.endTime);
        }

        saveMystery();
    }

    /// <summary>Unlocks a trial's levels up to the player's progress for that equipment.</summary>
    public void ResumeMystery(SimpleChapterObject trial, int equipment)
    {
        var record = mysteryDataRoot.chapter.GetValueOrDefault(equipment);
        resetChapter(trial, record?.chapter ?? 1, record?.passed ?? false);
    }

    public void passMystery(int equipment, int chapter, bool passed)
    {
        mysteryDataRoot.passChapter(equipment, chapter, passed);
        saveMystery();
    }

    public void closeMystery(MysteryData mystery)
    {
        mystery.close();
        mysteryReachEndTimeAction(mystery);
        saveMystery();
    }

    public ClanMemMysteryData addClanMemMysteryData(string userId, ClanMemMysteryTrialModel model) =>
        mysteryDataRoot.addClanMemMysteryData(userId, model);

    public void uploadMysteryData()
    {
        if (mysteryDataRoot.status != MysteryDataSyncStatus.Upload
            || HttpUtils.Instance?.trialSetRequest is not { status: not HttpStatus.Send } call)
            return;

        reportedMysteries = mysteryDataRoot.queries;
        call.request(reportedMysteries);
    }

    public void saveMystery() => addCacheData("mystery");

    private void startMystery()
    {
        mysteryScope.Listen(HttpUtils.Instance?.trialSetRequest, it => it.requestSuccEvent += _ => TrialSetRequest_RequestSuccEvent());
        mysteryScope.Listen(mysteryDataRoot, it => it.reachEndTimeAction += mysteryReachEndTimeAction);
        exitTrialEvent += mystery_exitTrialEvent;
        foreach (var mystery in mysteryDataRoot.dataList.Where(static one => one.isOpen))
            addTrialObjByMystery(mystery);
        uploadMysteryData();
    }

    private void stopMystery()
    {
        mysteryScope.Clear();
        exitTrialEvent -= mystery_exitTrialEvent;
        (openMysteryTrialEvent, endMysteryTrialEvent) = (null, null);
    }

    private void updateMystery()
    {
        if (mysteryUnlockSystemData is not { isUnlock: true } || (_currentMysteryDelay += Engine.Time.UnscaledDelta) < MysteryReportDelay)
            return;

        _currentMysteryDelay = 0;
        uploadMysteryData();
    }

    private void mystery_exitTrialEvent(TrialDataRoot root, int energy) =>
        addTrialEnterCount(root.config.module, root.lastEnterLevel + 1, energy);

    private void mysteryReachEndTimeAction(MysteryData mystery)
    {
        removeTrialObjByMystery(mystery);
        endMysteryTrialEvent?.Invoke(mystery);
    }

    private void TrialSetRequest_RequestSuccEvent()
    {
        // A mystery that opened during the call still has to be reported.
        if (mysteryDataRoot.queries.Values.All(reportedMysteries.ContainsValue))
            mysteryDataRoot.uploadSucc();
        saveMystery();
    }
}
