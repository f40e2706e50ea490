/*
 * Creates the reusable call objects while HttpUtils is being constructed, and sets up each through
 * Ready: which server answers, how often an unanswered call is repeated and when the player sees
 * that it runs. A caller fills the object's message, subscribes to its events and calls request().
 * Message, answer and listeners belong to the object, so all users of one property share them.
 * Ready is given either the Cloud server or, by default, Logic; none of these objects is set up
 * for Auth or CDN.
 */
namespace Game.Net;

// The objects of all calls, by subject.
partial class HttpUtils
{
    // Accounts
    public AccountLoginHttpRequest accountLoginRequest { get; } = Ready<AccountLoginHttpRequest>();
    /// <summary>
    /// With Ready's defaults a call is sent once: if no usable answer comes, requestFailEvent
    /// follows directly. It never counts towards the loading indicator, because HttpManager ignores
    /// the type None.
    /// </summary>
    public AccountBindHttpRequest accountBindRequest { get; } = Ready<AccountBindHttpRequest>();
    public AccountQueryHttpRequest accountQueryRequest { get; } = Ready<AccountQueryHttpRequest>();
    public AccountRemoveBindHttpRequest accountRemoveBindRequest { get; } = Ready<AccountRemoveBindHttpRequest>();
    public AccountBlockHttpRequest accountBlockRequest { get; } = Ready<AccountBlockHttpRequest>();

    // Notices, and the saved game
    public NoticeHttpRequest noticeRequest { get; } = Ready<NoticeHttpRequest>(ServerType.Cloud);
    public UserGetHttpRequest userGetRequest { get; } = Ready<UserGetHttpRequest>();
    public UserSetHttpRequest userSetRequest { get; } = Ready<UserSetHttpRequest>();
    /// <summary>
    /// The same type as userGetRequest, but asked of the Cloud server. It is a separate object
    /// because the server type is fixed at initialization; listeners of one are not told about the
    /// other.
    /// </summary>
    public UserGetHttpRequest cloudUserGetRequest { get; } = Ready<UserGetHttpRequest>(ServerType.Cloud);
    public PackUpdateHttpRequest packUpdateRequest { get; } = Ready<PackUpdateHttpRequest>();
    public TrialSetHttpRequest trialSetRequest { get; } = Ready<TrialSetHttpRequest>();

    // Chests that the server opens
    public SvrOrderInstGetHttpRequest svrOrderInstGetRequest { get; } =
        Ready<SvrOrderInstGetHttpRequest>(retries: 3, indicator: HttpIndicatorType.Delay);
    /// <summary>
    /// Three repeats mean up to four sends of the same bytes. Only a missing or unusable answer is
    /// repeated, including one with a wrong signature; a refusal by the server ends the call at
    /// once. Each send has its own time limit, so the failure may be told late, which is why the
    /// indicator is of use here.
    /// </summary>
    public SvrOrderInstGainHttpRequest svrOrderInstGainRequest { get; } =
        Ready<SvrOrderInstGainHttpRequest>(retries: 3, indicator: HttpIndicatorType.Delay);
    public SvrOrderInstCompleteHttpRequest svrOrderInstCompleteRequest { get; } =
        Ready<SvrOrderInstCompleteHttpRequest>(retries: 3, indicator: HttpIndicatorType.Delay);

    // Paid purchases
    public IAPInstGetHttpRequest iapInstGetRequest { get; } = Ready<IAPInstGetHttpRequest>();
    public IAPPendingHttpRequest iapPendingRequest { get; } = Ready<IAPPendingHttpRequest>();
    public IAPInstCompleteHttpRequest iapInstCompleteRequest { get; } = Ready<IAPInstCompleteHttpRequest>();

    // The system
    public SysConfigHttpRequest sysConfigRequest { get; } = Ready<SysConfigHttpRequest>(ServerType.Cloud);
    public HeartHttpRequest heartRequest { get; } = Ready<HeartHttpRequest>(ServerType.Cloud);
    public SysLogicConfigHttpRequest sysLogicConfigRequest { get; } = Ready<SysLogicConfigHttpRequest>();
    public OpenGetHttpRequest openGetRequest { get; } = Ready<OpenGetHttpRequest>();
    public RewardChannelGetHttpRequest rewardChannelRequest { get; } = Ready<RewardChannelGetHttpRequest>();
    public HdSettingHttpRequest hdSettingRequest { get; } = Ready<HdSettingHttpRequest>();

    // Boards
    public RankSetHttpRequest rankSetRequest { get; } = Ready<RankSetHttpRequest>();
    /// <summary>
    /// Fields that a caller does not set keep the value of an earlier call, so set each field that
    /// matters before request(). The answer is valid only until the next request() on this object,
    /// whoever makes it.
    /// </summary>
    public RankGetHttpRequest rankGetRequest { get; } = Ready<RankGetHttpRequest>();
    public RankGetRewardHttpRequest rankGetRewardRequest { get; } = Ready<RankGetRewardHttpRequest>();
    public RankGetRewardAckHttpRequest rankGetRewardAckRequest { get; } = Ready<RankGetRewardAckHttpRequest>();
    public TrialHDRankSetHttpRequest trialHDRankSetRequest { get; } = Ready<TrialHDRankSetHttpRequest>();
    public TrialHDRankGetHttpRequest trialHDRankGetRequest { get; } = Ready<TrialHDRankGetHttpRequest>();
    public TrialHDRankGetRewardHttpRequest trialHDRankGetRewardRequest { get; } = Ready<TrialHDRankGetRewardHttpRequest>();
    public TrialHDRankGetRewardAckHttpRequest trialHDRankGetRewardAckRequest { get; } = Ready<TrialHDRankGetRewardAckHttpRequest>();
    public ScoreRankSetHttpRequest scoreRankSetRequest { get; } = Ready<ScoreRankSetHttpRequest>();
    public ScoreRankGetHttpRequest scoreRankGetRequest { get; } = Ready<ScoreRankGetHttpRequest>();
    public ScoreRankGetRewardHttpRequest scoreRankGetRewardRequest { get; } = Ready<ScoreRankGetRewardHttpRequest>();
    public ScoreRankGetRewardAckHttpRequest scoreRankGetRewardAckRequest { get; } = Ready<ScoreRankGetRewardAckHttpRequest>();
    public RaceHDRankCreateHttpRequest raceHDRankCreateRequest { get; } = Ready<RaceHDRankCreateHttpRequest>();
    public RaceHDRankGetHttpRequest raceHDRankGetRequest { get; } = Ready<RaceHDRankGetHttpRequest>();
    public RaceHDRankSetHttpRequest raceHDRankSetRequest { get; } = Ready<RaceHDRankSetHttpRequest>();

    // Clans
    public ClanCreateHttpRequest clanCreateRequest { get; } = Ready<ClanCreateHttpRequest>(retries: 3, indicator: HttpIndicatorType.Delay);
    public ClanGetHttpRequest clanGetRequest { get; } = Ready<ClanGetHttpRequest>();
    public ClanApplyJoinHttpRequest clanApplyJoinRequest { get; } = Ready<ClanApplyJoinHttpRequest>();
    public ClanReplyJoinHttpRequest clanReplyJoinRequest { get; } = Ready<ClanReplyJoinHttpRequest>();
    public ClanSearchHttpRequest clanSearchRequest { get; } = Ready<ClanSearchHttpRequest>();
    public ClanQuitHttpRequest clanQuitRequest { get; } = Ready<ClanQuitHttpRequest>();
    public ClanUpdateHttpRequest clanUpdateRequest { get; } = Ready<ClanUpdateHttpRequest>();
    public ClanStartTrialHttpRequest clanStartTrialRequest { get; } = Ready<ClanStartTrialHttpRequest>();
    /// <summary>
    /// Up to three sends, all without an indicator.
    /// </summary>
    public ClanStopTrialHttpRequest clanStopTrialRequest { get; } = Ready<ClanStopTrialHttpRequest>(retries: 2);
    public ClanTrialGetRewardHttpRequest clanTrialGetRewardRequest { get; } = Ready<ClanTrialGetRewardHttpRequest>();
    public ClanTrialGetRewardAckHttpRequest clanTrialGetRewardAckRequest { get; } = Ready<ClanTrialGetRewardAckHttpRequest>();
    /// <summary>
    /// Shows the indicator after half a second, the default delay, but does not repeat. After a
    /// failure, responseParam.isUnknown tells whether the server refused or the effect is unknown.
    /// </summary>
    public ClanAddDonateHttpRequest clanAddDonateRequest { get; } = Ready<ClanAddDonateHttpRequest>(indicator: HttpIndicatorType.Delay);
    public ClanUpdateDonateHttpRequest clanUpdateDonateRequest { get; } =
        Ready<ClanUpdateDonateHttpRequest>(indicator: HttpIndicatorType.Delay);
    public ClanUpdateRoleHttpRequest clanUpdateRoleRequest { get; } = Ready<ClanUpdateRoleHttpRequest>(indicator: HttpIndicatorType.Delay);

    // Friends, mail and invitations
    public MailGetHttpRequest mailGetRequest { get; } = Ready<MailGetHttpRequest>();
    public InviteCodeGetHttpRequest inviteCodeGetRequest { get; } = Ready<InviteCodeGetHttpRequest>();
    public InviteCodeClaimHttpRequest inviteCodeClaimRequest { get; } = Ready<InviteCodeClaimHttpRequest>();
    public InviteCodeUpdateHttpRequest inviteCodeUpdateRequest { get; } = Ready<InviteCodeUpdateHttpRequest>();
    public AllGetHttpRequest allGetRequest { get; } = Ready<AllGetHttpRequest>();
    public AllInteractGetHttpRequest allInteractGetRequest { get; } = Ready<AllInteractGetHttpRequest>();
    public AllInteractSetHttpRequest allInteractSetRequest { get; } = Ready<AllInteractSetHttpRequest>();
    public FriendMatchUserHttpRequest friendMatchUserRequest { get; } = Ready<FriendMatchUserHttpRequest>();
    public FriendApplyAddHttpRequest friendApplyAddRequest { get; } = Ready<FriendApplyAddHttpRequest>();
    /// <summary>
    /// Repeated up to three times, unlike the other calls of this group, and without the player
    /// being shown that it runs.
    /// </summary>
    public FriendApplyMsgHttpRequest friendApplyMsgRequest { get; } = Ready<FriendApplyMsgHttpRequest>(retries: 3);
    public FriendGetHttpRequest friendGetRequest { get; } = Ready<FriendGetHttpRequest>();
    public FriendGetUserHttpRequest friendGetUserRequest { get; } = Ready<FriendGetUserHttpRequest>();
    public FriendRemoveHttpRequest friendRemoveRequest { get; } = Ready<FriendRemoveHttpRequest>();
    public FriendReplyAddHttpRequest friendReplyAddRequest { get; } = Ready<FriendReplyAddHttpRequest>();
    public FriendReplyMsgHttpRequest friendReplyMsgRequest { get; } = Ready<FriendReplyMsgHttpRequest>();
    public FriendAddHttpRequest friendAddRequest { get; } = Ready<FriendAddHttpRequest>();
    public FriendReplyMulMsgHttpRequest friendReplyMulMsgRequest { get; } = Ready<FriendReplyMulMsgHttpRequest>();

    public ContentCheck0HttpRequest nameVerifyHttpRequest { get; } = Ready<ContentCheck0HttpRequest>();
    public RedeemUseHttpRequest redeemUseRequest { get; } = Ready<RedeemUseHttpRequest>();

    /// <summary>
    /// Static because property initializers can't use the instance that is being constructed. The
    /// defaults fit a call that may fail after one send and needs no indicator; name the arguments
    /// to change just one of them.
    /// </summary>
    private static T Ready<T>(ServerType server = ServerType.Logic, int retries = 0, HttpIndicatorType indicator = HttpIndicatorType.None)
        where T : HttpRequest, new()
    {
        var request = new T();
        // Creates the messages, takes the server's current address and subscribes to its changes.
        // An empty address is no obstacle, as request() looks it up again. A type that derives
        // from the plain HttpRequest must override initialize, otherwise this throws and HttpUtils
        // can't be constructed.
        request.initialize(server);
        // Counts the repeats, not the sends: 0 means one send, 3 means up to four.
        request.retryCount = retries;
        request.indicatorType = indicator;
        // The object stays subscribed to changes of the address until its discard() is called, so
        // an object that is replaced must be discarded first.
        return request;
    }
}
