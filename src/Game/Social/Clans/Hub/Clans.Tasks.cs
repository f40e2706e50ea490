namespace Game.State;

/// <summary>The steps of uploading a member's contributions.</summary>
public enum ClanUpdateStatus
{
    None = 0,
    Start = 1, // counts wait
    Stay = 2, // they are on their way
}

partial class EducationData
{
    /// <summary>
    /// The clan's tasks. The player's contributions to them, and to the clan's experience, are collected and uploaded in batches.
    /// </summary>
    private sealed partial class Clans
    {
        /// <summary>Seconds until a failed upload is repeated, and seconds between the last contribution and the upload.</summary>
        private const float _clanUpdateDelay = 60, ClanCountDelay = 2;

        private ClanUpdateStatus _clanUpdateStatus;
        private float _currentClanUpdateDelay;

        /// <summary>By <see cref="TaskType"/>.</summary>
        private Dictionary<int, List<ClanMemTaskData>> clanMemTaskDatas { get; set; } = [];

        public void addClanExp(double count) => addClanCount(Clan.ExpKey, count);

        private void addClanCount(string key, double count)
        {
            if (!Data.hasClan)
                return;

            Data.addCount(key, count);
            Save();
            checkClanUpdateStart();
            _currentClanUpdateDelay = _clanUpdateDelay - ClanCountDelay;
        }

        /// <summary>For the player's present stage, without the clan's experience, which is paid for each contribution instead.</summary>
        public SimpleRewardListConfig RewardOf(ClanMemTaskData task) => WithoutExp(task.config);

        /// <summary>If it returns true, the caller gives the reward.</summary>
        public bool claimClanMemTask(ClanMemTaskData task)
        {
            if (!task.setClaim())
                return false;

            Data.NoteClaim(task);
            hub.statTaskParameters(null, TaskType.MPRW);
            Save();
            return true;
        }

        /// <summary>If it returns true, the caller gives the reward.</summary>
        public bool claimClanPerTask(ClanPerTaskData task)
        {
            if (!SaveIf(task.setClaim(), Save))
                return false;

            if (task.config.type == TaskType.MPDZ)
                hub.statTaskParameters(null, TaskType.MPDZ);
            hub.statTaskParameters(null, TaskType.MPRW);
            return true;
        }

        public void setCooldownClanPerTask(ClanPerTaskData task)
        {
            task.setCooldown();
            Save();
        }

        private void startClanMemTask()
        {
            clanMemTaskDatas = Data.memTaskList.GroupBy(static task => task.config.type)
                .ToDictionary(static tasks => tasks.Key, static tasks => tasks.ToList());
            hub.Scope.Listen(hub, it => it.statAction += statClanMemTask);
            hub.Scope.Listen(Data, it =>
            {
                it.WeekEnding += () => MailTasks(GoalsOfWeek);
                it.Expelled += () => MailTasks([.. GoalsOfWeek, .. OwnGoals]);
            });
        }

        private IEnumerable<IGoal> GoalsOfWeek => Data.memTaskList.Select(task => new Goal(
            () => task.status == ClanMemTaskStatus.Unlock, RewardOf(task), () =>
            {
                task.setClaim();
                Data.NoteClaim(task); // he may come back
            }));

        private IEnumerable<IGoal> OwnGoals => Data.perTaskList.Select(task => new Goal(
            () => task.status == ClanPerTaskStatus.CanClaim, WithoutExp(task.config), () => task.setClaim()));

        private void MailTasks(IEnumerable<IGoal> goals) => hub.MailGoals(
            goals, ClanDataHandler.Instance.module, "门派任务补发", "上周的门派任务里，您有未领取的奖励见附件，请及时查收。");

        private SimpleRewardListConfig WithoutExp(ClanTaskConfig task) =>
            [.. task.reward.getReward(hub.chapterData!.maxStage + 1).Where(static one => one.rewardId != Resource.ClanExp)];

        private void statClanMemTask(TaskParameters ps)
        {
            if (!Data.hasClan || !isClanUnlock || !clanMemTaskDatas.TryGetValue(ps.type, out var tasks))
                return;

            foreach (var task in tasks)
            {
                var amount = task.statCount(ps, Data.PendingOf(task));
                if (amount == 0)
                    continue;

                addClanCount(task.key, amount);
                hub.stateClanMemberTaskEvent?.Invoke(task, amount);
            }
        }

        private void startClanUpdate()
        {
            var upload = HttpUtils.Instance?.clanUpdateRequest;
            hub.OnAnswer(upload, request =>
            {
                Data.EndUpload(request.body.Sent);
                EndClanUpload();
                TakeClan(request.answer.Data);
            });
            hub.OnFailure(upload, _ => EndClanUpload());
            _clanUpdateStatus = ClanUpdateStatus.None;
            checkClanUpdateStart();
        }

        private void EndClanUpload()
        {
            _clanUpdateStatus = ClanUpdateStatus.None;
            checkClanUpdateStart();
            Save();
        }

        private void checkClanUpdateStart()
        {
            foreach (var task in Data.memTaskList)
            {
                if (!task.canUploadCount)
                    Data.datas.Remove(task.key);
            }

            if (Data.hasClan && Data.HasUpload && _clanUpdateStatus == ClanUpdateStatus.None)
                (_clanUpdateStatus, _currentClanUpdateDelay) = (ClanUpdateStatus.Start, 0);
        }

        private void updateClanUpdate()
        {
            if (_clanUpdateStatus != ClanUpdateStatus.Start || (_currentClanUpdateDelay += Time.UnscaledDelta) < _clanUpdateDelay)
                return;

            // Leaving the clan or a new week may have cleared the contributions.
            if (!Data.HasUpload || HttpUtils.Instance is not { } http)
            {
                _clanUpdateStatus = ClanUpdateStatus.None;
                return;
            }

            _clanUpdateStatus = ClanUpdateStatus.Stay;
            Data.BeginUpload();
            Save();
            hub.SaveAndUpload(); // after a crash it must be repeated under the same number
            http.clanUpdateRequest.request(Data.clanId, Data.tmpDatas, sent: Data.UploadNumber);
        }
    }
}
