using Messages;

namespace Game.State;

partial class EducationData
{
    /// <summary>
    /// The player's clan: every answer of the server updates <see cref="clanData"/> here, before any screen gets it.
    /// </summary>
    private sealed partial class Clans(EducationData hub)
    {
        // Seconds between two fetches of the clan.
        private const float ClanFetchWatched = 5, ClanFetchApplying = 30, ClanFetchIdle = 180;

        private float _currentClanDelay;
        private int clanWatchers;

        /// <summary>
        /// Whether another answer has brought the clan since the last request was sent, so that its answer may be older.
        /// </summary>
        private bool isClanFetchOvertaken;

        public ClanData Data => ClanDataHandler.Instance.dataRoot;

        public UnlockSystemData clanUnlockSystemData => hub.unlockSystemDataRoot.clanUnlockData;

        public bool isClanUnlock => clanUnlockSystemData.isUnlock;

        /// <summary>Whether he has asked to leave his clan, and the answer is missing. A record without a clan then tells no expulsion.</summary>
        private bool IsLeaving => HttpUtils.Instance?.clanQuitRequest is { status: not HttpStatus.Succ, body: var asked }
            && asked.UserId == hub.accountData?.userId && asked.Data?.Id == Data.clanId;

        /// <summary>The ids of the clans that have not answered his application yet, as far as the game knows.</summary>
        public Dictionary<int, bool> applyClanRequest { get; private set; } = [];

        public void Save() => hub.addCacheData(ClanDataHandler.Instance.module);

        public void viewClan()
        {
            Data.setNew(false);
            Save();
        }

        public void addApplyJoinRequest(int clanId)
        {
            applyClanRequest[clanId] = true;
            HttpUtils.Instance?.clanApplyJoinRequest.request(clanId);
        }

        /// <summary>Founds a clan. He pays when the game learns that he leads it. If the answer is lost, a later record of the clan tells that.</summary>
        public void FoundClan(string name)
        {
            Data.IsFounding = true;
            Save();
            hub.SaveAndUpload();
            HttpUtils.Instance?.clanCreateRequest.request(name);
        }

        /// <summary>Makes the next request of the clan come half a minute sooner.</summary>
        public void updateClanDelay() => _currentClanDelay += 30;

        /// <summary>For a page that shows the clan: it is requested every few seconds until the scope ends.</summary>
        public void WatchClan(Scope page)
        {
            clanWatchers++;
            page.Defer(() => clanWatchers--);
        }

        /// <summary>Applies a record of the player's own clan.</summary>
        public ClanGetResult TakeClan(ClanModel? model, bool byTicked = true)
        {
            var result = Data.reloadByModel(model, byTicked && !IsLeaving);
            if (result == ClanGetResult.None)
                return result;

            (isClanFetchOvertaken, _currentClanDelay) = (true, 0);
            ReceiveDonations(model!.Donates.Values);
            return result;
        }

        public void Start()
        {
            (applyClanRequest, isClanFetchOvertaken) = ([], false);
            hub.Scope.Listen(clanUnlockSystemData, it => it.unlockSystemAction += onClanUnlock);
            hub.Scope.Listen(Data, it =>
            {
                it.joinAction += clanJoinAction;
                it.updateAction += clanUpdateAction;
                it.quitAction += clanQuitAction;
            });

            var http = HttpUtils.Instance;
            hub.AskAtStart(AllGet.GetClan, all => clanGetSuccByRequest(all.ClanData));
            hub.Scope.Listen(http?.clanGetRequest, it => it.packDataEvent += _ => isClanFetchOvertaken = false);
            hub.OnAnswer(http?.clanGetRequest, request => clanGetSuccByRequest(request.answer.Data));
            hub.OnAnswer(http?.clanSearchRequest, request => SeeApplications(request.answer.Datas));
            hub.OnAnswer(http?.clanCreateRequest, request => TakeClan(request.answer.Data));
            hub.OnFailure(http?.clanCreateRequest, request =>
            {
                if (request.responseParam.status == ClanErrorCode.ClanCreateFail)
                    Data.IsFounding = false;
            });
            hub.OnAnswer(http?.clanReplyJoinRequest, request => TakeClan(request.answer.Data));
            hub.OnAnswer(http?.clanQuitRequest, OnClanQuitAnswered);
            hub.OnAnswer(http?.clanUpdateRoleRequest, request => ChangeClanRole(request.body.UserId, request.body.Role));
            hub.OnAnswer(http?.clanApplyJoinRequest, _ => Data.IsFounding = false); // the server takes none from somebody who has founded one
            hub.OnFailure(http?.clanApplyJoinRequest, request =>
            {
                if (request.responseParam.status != ClanErrorCode.AlreadyApplied)
                    applyClanRequest.Remove(request.body.Data.Id);
            });

            startClanMemTask();
            startClanUpdate();
            StartClanDonations();
            startClanTrial();
        }

        public void Update()
        {
            if (hub.accountData is { isBlock: true } || !NTPManager.Instance.isEffective)
                return;

            updateClanUpdate();
            _currentClanDelay += Time.UnscaledDelta;
            var isApplying = !Data.hasClan && applyClanRequest.Count > 0;
            var isUrgent = clanWatchers > 0 || Data.trial.Unreported != null;
            if (_currentClanDelay < (isUrgent ? ClanFetchWatched : isApplying ? ClanFetchApplying : ClanFetchIdle))
                return;

            _currentClanDelay = 0;
            if (isClanUnlock)
                SendUnlessOut(HttpUtils.Instance?.clanGetRequest);
        }

        private void clanGetSuccByRequest(ClanModel? model)
        {
            if (!isClanFetchOvertaken)
                TakeClan(model);
        }

        /// <summary>Whoever was refused may apply again.</summary>
        private void SeeApplications(IEnumerable<ClanModel> found)
        {
            foreach (var clan in found)
            {
                if (clan.ApplyJoins.Count > 0)
                    applyClanRequest[clan.Id] = true;
                else
                    applyClanRequest.Remove(clan.Id);
            }
        }

        private void onClanUnlock(UnlockSystemData unlock)
        {
            Data.setNew(true);
            Save();
        }

        /// <summary>Clears his applications, as the server does, and pays for a clan that he has founded.</summary>
        private void clanJoinAction(ClanData clan)
        {
            applyClanRequest.Clear();
            if (clan is { IsFounding: true, Role: UserClanRole.Admin })
                hub.costResource(Resource.Gem, clan.config.create.count);
            clan.IsFounding = false;
        }

        private void clanUpdateAction(ClanData clan)
        {
            hub.handleTimGroup();
            Save();
            SendClanTurn();
            GiveChipAgain();
            AdvanceClanSettlement();
        }

        private void clanQuitAction(ClanData clan, string groupName, bool byTicked)
        {
            hub.QuitTimGroup(groupName);
            Save();
        }

        private void OnClanQuitAnswered(ClanQuitHttpRequest request)
        {
            var isOwn = request.body.UserId == hub.accountData?.userId;
            TakeClan(request.answer.Data, byTicked: !isOwn);
        }

        /// <summary>The answer contains no clan, so the current record is changed as the server has changed its own.</summary>
        private void ChangeClanRole(string userId, int role)
        {
            isClanFetchOvertaken = true;
            Data.mems.GetValueOrDefault(userId)?.Role = role;
            if (role != UserClanRole.Admin || Data.model?.Player is not { Role: UserClanRole.Admin } player)
                return;

            player.Role = UserClanRole.GM;
            Data.mems.GetValueOrDefault(player.UserId)?.Role = UserClanRole.GM;
        }
    }
}
