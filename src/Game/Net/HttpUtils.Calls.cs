namespace Game.Net;

// The objects of all calls, by subject.
partial class HttpUtils
{
    // Accounts
    public AccountLoginHttpRequest accountLoginRequest { get; private set; } = null!;
    public AccountBindHttpRequest accountBindRequest { get; private set; } = null!;
    public AccountQueryHttpRequest accountQueryRequest { get; private set; } = null!;
    public AccountRemoveBindHttpRequest accountRemoveBindRequest { get; private set; } = null!;
    public AccountDeviceTokenHttpRequest accountDeviceTokenRequest { get; private set; } = null!;
    public AccountBlockHttpRequest accountBlockRequest { get; private set; } = null!;

    // Notices, and the saved game
    public NoticeHttpRequest noticeRequest { get; private set; } = null!;
    public UserGetHttpRequest userGetRequest { get; private set; } = null!;
    public UserSetHttpRequest userSetRequest { get; private set; } = null!;
    public UserGetHttpRequest cloudUserGetRequest { get; private set; } = null!;
    public PackUpdateHttpRequest packUpdateRequest { get; private set; } = null!;
    public TrialSetHttpRequest trialSetRequest { get; private set; } = null!;

    // Chests that the server opens
    public SvrOrderInstGetHttpRequest svrOrderInstGetRequest { get; private set; } = null!;
    public SvrOrderInstGainHttpRequest svrOrderInstGainRequest { get; private set; } = null!;
    public SvrOrderInstCompleteHttpRequest svrOrderInstCompleteRequest { get; private set; } = null!;

    // Paid purchases
    public IAPInstGetHttpRequest iapInstGetRequest { get; private set; } = null!;
    public IAPPendingHttpRequest iapPendingRequest { get; private set; } = null!;
    public IAPInstCompleteHttpRequest iapInstCompleteRequest { get; private set; } = null!;

    // The system
    public SysConfigHttpRequest sysConfigRequest { get; private set; } = null!;
    public HeartHttpRequest heartRequest { get; private set; } = null!;
    public SysLogicConfigHttpRequest sysLogicConfigRequest { get; private set; } = null!;
    public OpenGetHttpRequest openGetRequest { get; private set; } = null!;
    public RewardChannelGetHttpRequest rewardChannelRequest { get; private set; } = null!;
    public HdSettingHttpRequest hdSettingRequest { get; private set; } = null!;

    // Boards
    public RankSetHttpRequest rankSetRequest { get; private set; } = null!;
    public RankGetHttpRequest rankGetRequest { get; private set; } = null!;
    public RankGetRewardHttpRequest rankGetRewardRequest { get; private set; } = null!;
    public RankGetRewardAckHttpRequest rankGetRewardAckRequest { get; private set; } = null!;
    public TrialHDRankSetHttpRequest trialHDRankSetRequest { get; private set; } = null!;
    public TrialHDRankGetHttpRequest trialHDRankGetRequest { get; private set; } = null!;
    public TrialHDRankGetRewardHttpRequest trialHDRankGetRewardRequest { get; private set; } = null!;
    public TrialHDRankGetRewardAckHttpRequest trialHDRankGetRewardAckRequest { get; private set; } = null!;
    public ScoreRankSetHttpRequest scoreRankSetRequest { get; private set; } = null!;
    public ScoreRankGetHttpRequest scoreRankGetRequest { get; private set; } = null!;
    public ScoreRankGetRewardHttpRequest scoreRankGetRewardRequest { get; private set; } = null!;
    public ScoreRankGetRewardAckHttpRequest scoreRankGetRewardAckRequest { get; private set; } = null!;
    public RaceHDRankCreateHttpRequest raceHDRankCreateRequest { get; private set; } = null!;
    public RaceHDRankGetHttpRequest raceHDRankGetRequest { get; private set; } = null!;
    public RaceHDRankSetHttpRequest raceHDRankSetRequest { get; private set; } = null!;

    // Clans
    public ClanCreateHttpRequest clanCreateRequest { get; private set; } = null!;
    public ClanGetHttpRequest clanGetRequest { get; private set; } = null!;
    public ClanApplyJoinHttpRequest clanApplyJoinRequest { get; private set; } = null!;
    public ClanReplyJoinHttpRequest clanReplyJoinRequest { get; private set; } = null!;
    public ClanSearchHttpRequest clanSearchRequest { get; private set; } = null!;
    public ClanQuitHttpRequest clanQuitRequest { get; private set; } = null!;
    public ClanUpdateHttpRequest clanUpdateRequest { get; private set; } = null!;
    public ClanStartTrialHttpRequest clanStartTrialRequest { get; private set; } = null!;
    public ClanStopTrialHttpRequest clanStopTrialRequest { get; private set; } = null!;
    public ClanTrialGetRewardHttpRequest clanTrialGetRewardRequest { get; private set; } = null!;
    public ClanTrialGetRewardAckHttpRequest clanTrialGetRewardAckRequest { get; private set; } = null!;
    public ClanAddDonateHttpRequest clanAddDonateRequest { get; private set; } = null!;
    public ClanUpdateDonateHttpRequest clanUpdateDonateRequest { get; private set; } = null!;
    public ClanUpdateRoleHttpRequest clanUpdateRoleRequest { get; private set; } = null!;

    // Friends, mail and invitations
    public MailGetHttpRequest mailGetRequest { get; private set; } = null!;
    public InviteCodeGetHttpRequest inviteCodeGetRequest { get; private set; } = null!;
    public InviteCodeClaimHttpRequest inviteCodeClaimRequest { get; private set; } = null!;
    public InviteCodeUpdateHttpRequest inviteCodeUpdateRequest { get; private set; } = null!;
    public AllGetHttpRequest allGetRequest { get; private set; } = null!;
    public AllInteractGetHttpRequest allInteractGetRequest { get; private set; } = null!;
    public AllInteractSetHttpRequest allInteractSetRequest { get; private set; } = null!;
    public FriendMatchUserHttpRequest friendMatchUserRequest { get; private set; } = null!;
    public FriendApplyAddHttpRequest friendApplyAddRequest { get; private set; } = null!;
    public FriendApplyMsgHttpRequest friendApplyMsgRequest { get; private set; } = null!;
    public FriendGetHttpRequest friendGetRequest { get; private set; } = null!;
    public FriendGetUserHttpRequest friendGetUserRequest { get; private set; } = null!;
    public FriendRemoveHttpRequest friendRemoveRequest { get; private set; } = null!;
    public FriendReplyAddHttpRequest friendReplyAddRequest { get; private set; } = null!;
    public FriendReplyMsgHttpRequest friendReplyMsgRequest { get; private set; } = null!;
    public FriendAddHttpRequest friendAddRequest { get; private set; } = null!;
    public FriendReplyMulMsgHttpRequest friendReplyMulMsgRequest { get; private set; } = null!;

    // Names and gift codes
    public ContentCheck0HttpRequest contentCheck0HttpRequest { get; private set; } = null!;
    public ContentCheck0HttpRequest nameVerifyHttpRequest { get; private set; } = null!;
    public RedeemUseHttpRequest redeemUseRequest { get; private set; } = null!;

    // For other servers; the game sends none of these
    public ClanDissolveHttpRequest clanDissolveRequest { get; private set; } = null!;
    public ClanRefreshTrialHttpRequest clanRefreshTrialRequest { get; private set; } = null!;
    public ClanAddMessageHttpRequest clanAddMessageRequest { get; private set; } = null!;
    public RankGetRuleHttpRequest rankGetRuleRequest { get; private set; } = null!;
    public ScoreRankGetRuleHttpRequest scoreRankGetRuleRequest { get; private set; } = null!;
    public TrialHDRankGetRuleHttpRequest trialHDRankGetRuleRequest { get; private set; } = null!;
    public RaceHDRankGetNoCntHttpRequest raceHDRankGetNoCntRequest { get; private set; } = null!;
    public RedeemGetHttpRequest redeemGetRequest { get; private set; } = null!;

    private void StartCallsOfAllFamilies()
    {
        accountLoginRequest = Ready(new AccountLoginHttpRequest());
        accountBindRequest = Ready(new AccountBindHttpRequest());
        accountQueryRequest = Ready(new AccountQueryHttpRequest());
        accountRemoveBindRequest = Ready(new AccountRemoveBindHttpRequest());
        accountDeviceTokenRequest = Ready(new AccountDeviceTokenHttpRequest());
        accountBlockRequest = Ready(new AccountBlockHttpRequest());
        noticeRequest = Ready(new NoticeHttpRequest(), ServerType.Cloud);
        userGetRequest = Ready(new UserGetHttpRequest());
        userSetRequest = Ready(new UserSetHttpRequest());
        cloudUserGetRequest = Ready(new UserGetHttpRequest(), ServerType.Cloud);
        packUpdateRequest = Ready(new PackUpdateHttpRequest());
        trialSetRequest = Ready(new TrialSetHttpRequest());
        svrOrderInstGetRequest = Ready(new SvrOrderInstGetHttpRequest(), retries: 3, indicator: HttpIndicatorType.Delay);
        svrOrderInstGainRequest = Ready(new SvrOrderInstGainHttpRequest(), retries: 3, indicator: HttpIndicatorType.Delay);
        svrOrderInstCompleteRequest = Ready(new SvrOrderInstCompleteHttpRequest(), retries: 3, indicator: HttpIndicatorType.Delay);
        iapInstGetRequest = Ready(new IAPInstGetHttpRequest());
        iapPendingRequest = Ready(new IAPPendingHttpRequest());
        iapInstCompleteRequest = Ready(new IAPInstCompleteHttpRequest());
        sysConfigRequest = Ready(new SysConfigHttpRequest(), ServerType.Cloud);
        heartRequest = Ready(new HeartHttpRequest(), ServerType.Cloud);
        sysLogicConfigRequest = Ready(new SysLogicConfigHttpRequest());
        openGetRequest = Ready(new OpenGetHttpRequest());
        rewardChannelRequest = Ready(new RewardChannelGetHttpRequest());
        hdSettingRequest = Ready(new HdSettingHttpRequest());
        rankSetRequest = Ready(new RankSetHttpRequest());
        rankGetRequest = Ready(new RankGetHttpRequest());
        rankGetRewardRequest = Ready(new RankGetRewardHttpRequest());
        rankGetRewardAckRequest = Ready(new RankGetRewardAckHttpRequest());
        trialHDRankSetRequest = Ready(new TrialHDRankSetHttpRequest());
        trialHDRankGetRequest = Ready(new TrialHDRankGetHttpRequest());
        trialHDRankGetRewardRequest = Ready(new TrialHDRankGetRewardHttpRequest());
        trialHDRankGetRewardAckRequest = Ready(new TrialHDRankGetRewardAckHttpRequest());
        scoreRankSetRequest = Ready(new ScoreRankSetHttpRequest());
        scoreRankGetRequest = Ready(new ScoreRankGetHttpRequest());
        scoreRankGetRewardRequest = Ready(new ScoreRankGetRewardHttpRequest());
        scoreRankGetRewardAckRequest = Ready(new ScoreRankGetRewardAckHttpRequest());
        raceHDRankCreateRequest = Ready(new RaceHDRankCreateHttpRequest());
        raceHDRankGetRequest = Ready(new RaceHDRankGetHttpRequest());
        raceHDRankSetRequest = Ready(new RaceHDRankSetHttpRequest());
        clanCreateRequest = Ready(new ClanCreateHttpRequest(), retries: 3, indicator: HttpIndicatorType.Delay);
        clanGetRequest = Ready(new ClanGetHttpRequest());
        clanApplyJoinRequest = Ready(new ClanApplyJoinHttpRequest());
        clanReplyJoinRequest = Ready(new ClanReplyJoinHttpRequest());
        clanSearchRequest = Ready(new ClanSearchHttpRequest());
        clanQuitRequest = Ready(new ClanQuitHttpRequest());
        clanUpdateRequest = Ready(new ClanUpdateHttpRequest());
        clanStartTrialRequest = Ready(new ClanStartTrialHttpRequest());
        clanStopTrialRequest = Ready(new ClanStopTrialHttpRequest(), retries: 2);
        clanTrialGetRewardRequest = Ready(new ClanTrialGetRewardHttpRequest());
        clanTrialGetRewardAckRequest = Ready(new ClanTrialGetRewardAckHttpRequest());
        clanAddDonateRequest = Ready(new ClanAddDonateHttpRequest(), indicator: HttpIndicatorType.Delay);
        clanUpdateDonateRequest = Ready(new ClanUpdateDonateHttpRequest(), indicator: HttpIndicatorType.Delay);
        clanUpdateRoleRequest = Ready(new ClanUpdateRoleHttpRequest(), indicator: HttpIndicatorType.Delay);
        mailGetRequest = Ready(new MailGetHttpRequest());
        inviteCodeGetRequest = Ready(new InviteCodeGetHttpRequest());
        inviteCodeClaimRequest = Ready(new InviteCodeClaimHttpRequest());
        inviteCodeUpdateRequest = Ready(new InviteCodeUpdateHttpRequest());
        allGetRequest = Ready(new AllGetHttpRequest());
        allInteractGetRequest = Ready(new AllInteractGetHttpRequest());
        allInteractSetRequest = Ready(new AllInteractSetHttpRequest());
        friendMatchUserRequest = Ready(new FriendMatchUserHttpRequest());
        friendApplyAddRequest = Ready(new FriendApplyAddHttpRequest());
        friendApplyMsgRequest = Ready(new FriendApplyMsgHttpRequest());
        friendGetRequest = Ready(new FriendGetHttpRequest());
        friendGetUserRequest = Ready(new FriendGetUserHttpRequest());
        friendRemoveRequest = Ready(new FriendRemoveHttpRequest());
        friendReplyAddRequest = Ready(new FriendReplyAddHttpRequest());
        friendReplyMsgRequest = Ready(new FriendReplyMsgHttpRequest());
        friendAddRequest = Ready(new FriendAddHttpRequest());
        friendReplyMulMsgRequest = Ready(new FriendReplyMulMsgHttpRequest());
        contentCheck0HttpRequest = Ready(new ContentCheck0HttpRequest());
        nameVerifyHttpRequest = Ready(new ContentCheck0HttpRequest());
        redeemUseRequest = Ready(new RedeemUseHttpRequest());
        clanDissolveRequest = Ready(new ClanDissolveHttpRequest());
        clanRefreshTrialRequest = Ready(new ClanRefreshTrialHttpRequest());
        clanAddMessageRequest = Ready(new ClanAddMessageHttpRequest());
        rankGetRuleRequest = Ready(new RankGetRuleHttpRequest());
        scoreRankGetRuleRequest = Ready(new ScoreRankGetRuleHttpRequest());
        trialHDRankGetRuleRequest = Ready(new TrialHDRankGetRuleHttpRequest());
        raceHDRankGetNoCntRequest = Ready(new RaceHDRankGetNoCntHttpRequest());
        redeemGetRequest = Ready(new RedeemGetHttpRequest());
    }

    private static T Ready<T>(T request, ServerType server = ServerType.Logic, int retries = 0, HttpIndicatorType indicator = HttpIndicatorType.None) where T : HttpRequest
    {
        request.initialize(server);
        request.retryCount = retries;
        request.indicatorType = indicator;
        return request;
    }
}
