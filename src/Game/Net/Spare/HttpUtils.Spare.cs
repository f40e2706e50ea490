/*
 * Keeps one shared request object for each of these further calls. The initialisers run while
 * HttpUtils is being constructed, before OnCreated, and the properties have no setter, so
 * listeners stay attached to the same object from call to call.
 */
namespace Game.Net;

partial class HttpUtils
{
    public AccountDeviceTokenHttpRequest accountDeviceTokenRequest { get; } = Ready<AccountDeviceTokenHttpRequest>();

    // Names and gift codes
    public ContentCheck0HttpRequest contentCheck0HttpRequest { get; } = Ready<ContentCheck0HttpRequest>();

    // For other servers; the game sends none of these
    public ClanDissolveHttpRequest clanDissolveRequest { get; } = Ready<ClanDissolveHttpRequest>();

    /// <summary>
    /// Has no parameters of its own to fill before it is sent.
    /// </summary>
    public ClanRefreshTrialHttpRequest clanRefreshTrialRequest { get; } = Ready<ClanRefreshTrialHttpRequest>();

    /// <summary>
    /// Its request clears the list first, so an earlier message isn't sent twice.
    /// </summary>
    public ClanAddMessageHttpRequest clanAddMessageRequest { get; } = Ready<ClanAddMessageHttpRequest>();

    public RankGetRuleHttpRequest rankGetRuleRequest { get; } = Ready<RankGetRuleHttpRequest>();

    public ScoreRankGetRuleHttpRequest scoreRankGetRuleRequest { get; } = Ready<ScoreRankGetRuleHttpRequest>();

    public TrialHDRankGetRuleHttpRequest trialHDRankGetRuleRequest { get; } = Ready<TrialHDRankGetRuleHttpRequest>();

    public RaceHDRankGetNoCntHttpRequest raceHDRankGetNoCntRequest { get; } = Ready<RaceHDRankGetNoCntHttpRequest>();

    public RedeemGetHttpRequest redeemGetRequest { get; } = Ready<RedeemGetHttpRequest>();
}
