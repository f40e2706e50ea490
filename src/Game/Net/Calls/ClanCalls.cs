/*
 * Fills and starts the clan calls. A typed request method copies its arguments into body, the
 * message of the call, and then starts the sending with the inherited request() that takes no
 * arguments, so the fields have to be complete before that line. A class without such a method is
 * started through the inherited request() directly. The start of a trial works differently: its
 * fight number is written in packData, while the call is being packed, and depends on how the
 * previous try ended.
 */
using Messages;

namespace Game.Net;

public static class ClanHttp
{
    public const string AddDonate = "clan/addDonate";
    public const string AddMessage = "clan/addMessage";
    public const string ApplyJoin = "clan/applyJoin";
    public const string Create = "clan/create";
    public const string Dissolve = "clan/dissolve";
    public const string Get = "clan/get";
    public const string Quit = "clan/quit";
    public const string RefreshTrial = "clan/refreshTrial";
    public const string ReplyJoin = "clan/replyJoin";
    public const string Search = "clan/search";
    public const string StartTrial = "clan/startTrial";
    public const string StopTrial = "clan/stopTrial";
    public const string TrialGetRewardAck = "clan/trialGetRewardAck";
    public const string TrialGetReward = "clan/trialGetReward";
    public const string UpdateDonate = "clan/updateDonate";
    public const string Update = "clan/update";
    public const string UpdateRole = "clan/updateRole";
}

/// <summary>
/// The numbers are sent as they are, through the cast in ClanSearchHttpRequest.request, so
/// renumbering a member would ask the server for another kind of search.
/// </summary>
public enum ClanSearchType
{
    Id = 0,
    All = 1,
    Recommend = 2,
}

public sealed class ClanCreateHttpRequest : HttpRequest<ClanCreateReq, ClanCreateResp>
{
    public override string path => ClanHttp.Create;

    /// <summary>
    /// The inner call has no arguments and therefore binds to the inherited method, not to this one
    /// again.
    /// </summary>
    public void request(string name)
    {
        body.Data = new ClanQuery { Name = name };
        request();
    }
}

public sealed class ClanGetHttpRequest : HttpRequest<ClanGetReq, ClanGetResp>
{
    public override string path => ClanHttp.Get;
}

public sealed class ClanSearchHttpRequest : HttpRequest<ClanSearchReq, ClanSearchResp>
{
    public override string path => ClanHttp.Search;

    /// <summary>
    /// The id and the name both go into the query whatever the type is. The server learns which
    /// search is meant from body.Type alone, for example 2 for Recommend.
    /// </summary>
    public void request(ClanSearchType type, int clanId, string name)
    {
        body.Data = new ClanQuery { Id = clanId, Name = name };
        body.Type = (int)type;
        request();
    }
}

public sealed class ClanApplyJoinHttpRequest : HttpRequest<ClanApplyJoinReq, ClanApplyJoinResp>
{
    public override string path => ClanHttp.ApplyJoin;

    public void request(int clanId)
    {
        body.Data = new ClanQuery { Id = clanId };
        request();
    }
}

public sealed class ClanReplyJoinHttpRequest : HttpRequest<ClanReplyJoinReq, ClanReplyJoinResp>
{
    public override string path => ClanHttp.ReplyJoin;

    /// <summary>
    /// The message has two parts: ReplyJoin holds the user and the yes or no, Data holds just the
    /// clan.
    /// </summary>
    public void request(int clanId, string userId, bool reply)
    {
        body.ReplyJoin = new ClanReplyJoinQuery { UserId = userId, Reply = reply };
        body.Data = new ClanQuery { Id = clanId };
        request();
    }
}

public sealed class ClanQuitHttpRequest : HttpRequest<ClanQuitReq, ClanQuitResp>
{
    public override string path => ClanHttp.Quit;

    public void request(int clanId, string userId)
    {
        body.Data = new ClanQuery { Id = clanId };
        body.UserId = userId;
        request();
    }
}

public sealed class ClanUpdateHttpRequest : HttpRequest<ClanUpdateReq, ClanUpdateResp>
{
    public override string path => ClanHttp.Update;

    protected override bool needsSave => true;

    /// <param name="info1">The counts that have grown, and by how much.</param>
    /// <param name="sent">Their <see cref="CallNumber"/>: the server counts each once.</param>
    public void request(int clanId, IDictionary<string, double>? info1, IDictionary<string, string>? info2 = null, long sent = 0)
    {
        // Written on each call, also with the default 0, because a number left from an earlier
        // call would otherwise be tied to different counts.
        body.Sent = sent;
        body.Data = new ClanQuery { Id = clanId };
        // Both maps are emptied even if their argument is null. Otherwise a call with texts only
        // would send again the counts that an earlier call on this object had put into Infos1.
        body.Infos1.Clear();
        body.Infos2.Clear();
        if (info1 != null)
            body.Infos1.Add(info1);
        if (info2 != null)
            body.Infos2.Add(info2);
        request();
    }

    /// <summary>
    /// The value type of the dictionary picks the overload: doubles are counts, strings come here.
    /// The three arguments lead to the longer overload, with no counts and a sent of 0. A bare null
    /// as second argument fits both overloads and doesn't compile.
    /// </summary>
    public void request(int clanId, IDictionary<string, string> info2) => request(clanId, null, info2);
}

public sealed class ClanUpdateRoleHttpRequest : HttpRequest<ClanUpdateRoleReq, ClanUpdateRoleResp>
{
    public override string path => ClanHttp.UpdateRole;

    public void request(string userId, int role)
    {
        (body.UserId, body.Role) = (userId, role);
        request();
    }
}

public sealed class ClanStartTrialHttpRequest : HttpRequest<ClanStartTrialReq, ClanStartTrialResp>
{
    public override string path => ClanHttp.StartTrial;

    /// <summary>A start without an answer may have locked the boss, so the next try is for the same fight.</summary>
    protected override void packData()
    {
        base.packData();
        // The status is still that of the previous try at this point. After Fail the number is
        // left alone, so body.Fight has to survive between tries: if a start with number 7 gets no
        // answer, the retry carries 7 again, while a start after an answered one draws a new
        // number.
        if (status != HttpStatus.Fail)
            body.Fight = CallNumber.Next();
    }
}

public sealed class ClanStopTrialHttpRequest : HttpRequest<ClanStopTrialReq, ClanStopTrialResp>
{
    public override string path => ClanHttp.StopTrial;

    /// <param name="fight">The number with which it was started; 0 for the last one.</param>
    public void request(double score, double hpRate, int period, long fight = 0)
    {
        (body.Score, body.HpRate, body.Period, body.Fight) = (score, hpRate, period, fight);
        request();
    }
}

public sealed class ClanTrialGetRewardHttpRequest : HttpRequest<ClanTrialGetRewardReq, ClanTrialGetRewardResp>
{
    public override string path => ClanHttp.TrialGetReward;
}

public sealed class ClanTrialGetRewardAckHttpRequest : HttpRequest<ClanTrialGetRewardAckReq, ClanTrialGetRewardAckResp>
{
    public override string path => ClanHttp.TrialGetRewardAck;

    protected override bool needsSave => true;

    public void request(int period)
    {
        body.Period = period;
        request();
    }
}

public sealed class ClanAddDonateHttpRequest : HttpRequest<ClanAddDonateReq, ClanAddDonateResp>
{
    public override string path => ClanHttp.AddDonate;

    public void request(int equipmentId)
    {
        body.EquipmentId = equipmentId;
        request();
    }
}

public sealed class ClanUpdateDonateHttpRequest : HttpRequest<ClanUpdateDonateReq, ClanUpdateDonateResp>
{
    public override string path => ClanHttp.UpdateDonate;

    protected override bool needsSave => true;

    /// <summary>
    /// All three fields are overwritten, so a count from an earlier call isn't carried over:
    /// leaving it out sends 1.
    /// </summary>
    public void request(long donateId, int equipmentId, int count = 1)
    {
        (body.DonateId, body.EquipmentId, body.Count) = (donateId, equipmentId, count);
        request();
    }
}
