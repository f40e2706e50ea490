using Messages;

namespace Game.State;

partial class EducationData
{
    /// <summary>Mystery trials, which are found by spending tickets. They are reported to the server, so that the clan can join in.</summary>
    private sealed partial class Mysteries(EducationData hub)
    {
        /// <summary>Seconds until a failed report is repeated.</summary>
        private const float MysteryReportDelay = 60;

        private float _currentMysteryDelay;

        /// <summary>The mysteries in the last report.</summary>
        private Dictionary<string, TrialSetQuery> reportedMysteries = [];

        public MysteryDataRoot Data => MysteryDataHandler.Instance.dataRoot;

        private UnlockSystemData? mysteryUnlockSystemData => hub.unlockSystemDataRoot.mysteryTrialUnlockData;

        /// <param name="curFloor">From 1.</param>
        public void addTrialEnterCount(string module, int curFloor, int energy)
        {
            if (mysteryUnlockSystemData is not { isUnlock: true })
                return;

            foreach (var mystery in Data.dataList.Where(one => one.config.module == module))
                addMysteryCount(mystery, curFloor, energy);
        }

        private void addMysteryCount(MysteryData mystery, int curFloor, int energy)
        {
            if (Data.addCount(mystery, curFloor, energy))
            {
                _currentMysteryDelay = MysteryReportDelay - 1; // first it must be saved: the clan would see a trial that the finder has lost
                if (hub.getChapterObj(mystery.trial) is { } trial)
                    ResumeMystery(trial, mystery.equipment);
                hub.addTrialObjByMystery(mystery);
                hub.openMysteryTrialEvent?.Invoke(mystery);
                hub.sendMysteryTrialMsgToIM(mystery.equipment, mystery.endTime);
            }

            Save();
        }

        /// <summary>Unlocks a trial's levels up to the player's progress for that equipment.</summary>
        public void ResumeMystery(SimpleChapterObject trial, int equipment)
        {
            var record = Data.chapter.GetValueOrDefault(equipment);
            hub.resetChapter(trial, record?.chapter ?? 1, record?.passed ?? false);
        }

        public void passMystery(int equipment, int chapter, bool passed)
        {
            Data.passChapter(equipment, chapter, passed);
            Save();
        }

        private void uploadMysteryData()
        {
            if (Data.status != MysteryDataSyncStatus.Upload
                || HttpUtils.Instance?.trialSetRequest is not { status: not HttpStatus.Send } call)
                return;

            reportedMysteries = Data.queries;
            call.request(reportedMysteries);
        }

        private void Save() => hub.addCacheData("mystery");

        public void Start()
        {
            hub.OnAnswer(HttpUtils.Instance?.trialSetRequest, _ => TrialSetRequest_RequestSuccEvent());
            hub.Scope.Listen(Data, it => it.reachEndTimeAction += mysteryReachEndTimeAction);
            hub.Scope.Listen(hub, it => it.exitTrialEvent += mystery_exitTrialEvent);
            foreach (var mystery in Data.dataList.Where(static one => one.isOpen))
                hub.addTrialObjByMystery(mystery);
            uploadMysteryData();
        }

        public void Update()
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
            hub.removeTrialObjByMystery(mystery);
            hub.endMysteryTrialEvent?.Invoke(mystery);
        }

        private void TrialSetRequest_RequestSuccEvent()
        {
            // A mystery that opened during the call still has to be reported.
            if (Data.queries.Values.All(reportedMysteries.ContainsValue))
                Data.uploadSucc();
            Save();
        }
    }
}
