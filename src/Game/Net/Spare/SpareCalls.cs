using Messages;

namespace Game.Net;

// Calls that the game never sends. They are for other servers: ours answers them with the status for an unknown call.

/// <summary>Closes the clan.</summary>
public sealed class ClanDissolveHttpRequest : HttpRequest<ClanDissolveReq, ClanDissolveResp>
{
    public override string path => ClanHttp.Dissolve;

    public void request(int clanId)
    {
        body.Data = new ClanQuery { Id = clanId };
        request();
    }
}

/// <summary>Asks for the state of the clan's boss alone.</summary>
public sealed class ClanRefreshTrialHttpRequest : HttpRequest<ClanRefreshTrialReq, ClanRefreshTrialResp>
{
    public override string path => ClanHttp.RefreshTrial;
}

/// <summary>Adds a line to the clan's news.</summary>
public sealed class ClanAddMessageHttpRequest : HttpRequest<ClanAddMessageReq, ClanAddMessageResp>
{
    public override string path => ClanHttp.AddMessage;

    public void request(ClanMessageQuery query)
    {
        body.Msgs.Clear();
        body.Msgs.Add(query);
        request();
    }
}

/// <summary>Asks for the gift codes that the player has used.</summary>
public sealed class RedeemGetHttpRequest : HttpRequest<RedeemGetReq, RedeemGetResp>
{
    public override string path => RedeemHttp.Get;
}

// Requests the rules of the boards, which the game reads from its own configuration.

public sealed class RankGetRuleHttpRequest : HttpRequest<RankGetRuleReq, RankGetRuleResp>
{
    public override string path => RankHttp.GetRule;
}

public sealed class ScoreRankGetRuleHttpRequest : HttpRequest<ScoreRankGetRuleReq, ScoreRankGetRuleResp>
{
    public override string path => ScoreRankHttp.GetRule;
}

public sealed class TrialHDRankGetRuleHttpRequest : HttpRequest<TrialHDRankGetRuleReq, TrialHDRankGetRuleResp>
{
    public override string path => TrialHDRankHttp.GetRule;
}

/// <summary>Asks how often the player has come first in races.</summary>
public sealed class RaceHDRankGetNoCntHttpRequest : HttpRequest<RaceHDRankGetNoCntReq, RaceHDRankGetNoCntResp>
{
    public override string path => RaceHDRankHttp.GetNoCnt;
}

public sealed class AllSetHttpRequest : HttpRequest<BasicReq, BasicResp>
{
    public override string path => AllHttp.Set;
}

public static class TestHttp
{
    public const string Set = "test/set";
}

public sealed class TestSetHttpRequest : HttpRequest<TestSetReq, TestSetResp>
{
    public override string path => TestHttp.Set;

    public void request(IEnumerable<string> keys)
    {
        body.Keys.Clear();
        body.Keys.Add(keys);
        request();
    }
}

public static class RemoteNotificationHttp
{
    public const string RemoteNotification = "RemoteNotification";
}

/// <summary>Sends a notice to one device or to all.</summary>
public sealed class RemoteNotificationHttpRequest : HttpRequest<RemoteNotificationReq, RemoteNotificationResp>
{
    public override string path => "remoteNotification/remoteNotification";

    public override string tag => RemoteNotificationHttp.RemoteNotification;

    public void request(RemoteNotificationQuery query)
    {
        body.Data = query;
        request();
    }
}
