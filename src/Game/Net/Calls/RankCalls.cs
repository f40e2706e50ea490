/*
 * Uploads scores, fetches ranks and rewards, and acknowledges rewards for several kinds of ranks.
 * The calls under rank and trialHDRank name their entries by a number, those under scoreRank by a
 * text key. Methods that take a map or a list empty the one in body, refill it and then start the
 * inherited request(). The race calls instead replace a single query object in body.Data.
 * RankSetHttpRequest also chooses its signed fields, which include a digest of the scores.
 */
using Messages;

namespace Game.Net;

public static class RankHttp
{
    public const string Get = "rank/get";
    public const string GetRewardAck = "rank/getRewardAck";
    public const string GetReward = "rank/getReward";
    public const string GetRule = "rank/getRule";
    public const string Set = "rank/set";

    /// <summary>The status for a score that is impossible or belongs to an ended period. Sending it again is useless.</summary>
    public const int ScoreRefused = -2020;

    public const int Blocked = -106;
}

public static class ScoreRankHttp
{
    public const string Get = "scoreRank/get";
    public const string GetRewardAck = "scoreRank/getRewardAck";
    public const string GetReward = "scoreRank/getReward";
    public const string GetRule = "scoreRank/getRule";
    public const string Set = "scoreRank/set";

    /// <summary>The status for requesting a reward while the run still goes on.</summary>
    public const int NotSettled = -2023;
}

public static class TrialHDRankHttp
{
    public const string Get = "trialHDRank/get";
    public const string GetRewardAck = "trialHDRank/getRewardAck";
    public const string GetReward = "trialHDRank/getReward";
    public const string GetRule = "trialHDRank/getRule";
    public const string Set = "trialHDRank/set";
}

public static class RaceHDRankHttp
{
    public const string Create = "raceHDRank/create";
    public const string Get = "raceHDRank/get";
    public const string GetNoCnt = "raceHDRank/getNoCnt";
    public const string Set = "raceHDRank/set";
}

/// <summary>
/// Digest sorts by the Type inside each query, not by the map's key, so the order of the map
/// doesn't matter. Each score adds its rounded count, type and period with nothing between them.
/// For example, type 2 with count 10.5 in period 3 and type 1 with count 7.2 in period 4 give 714
/// and 1123, joined to 7141123. Halves round away from zero, and the invariant culture keeps the
/// text the same on all machines. No scores give an empty text.
/// </summary>
public sealed class RankSetHttpRequest : HttpRequest<RankSetReq, RankSetResp>
{
    public override string path => RankHttp.Set;

    /// <summary>The part of the scores that is signed.</summary>
    public static string Digest(RankSetReq upload) => string.Concat(
        upload.Datas.Values.OrderBy(query => query.Type).Select(query => FormattableString.Invariant(
            $"{Math.Round(query.Count, MidpointRounding.AwayFromZero):0}{query.Type}{query.Period}")));

    public void request(IDictionary<int, RankSetQuery> objs)
    {
        // Emptied first, so that scores of an earlier call are neither uploaded nor signed again.
        // The argument must not be body.Datas itself, which would then be empty before it is read.
        body.Datas.Clear();
        body.Datas.Add(objs);
        request();
    }

    /// <summary>
    /// The digest is computed from body, so it matches the scores that request has just put there.
    /// Filling body after the fields were taken would leave a signature for other scores. The order
    /// of the five fields is part of what is signed.
    /// </summary>
    protected override string?[] getTokenFields() =>
    [
        requestParam.baseInfo.DeviceId, requestParam.baseInfo.Os, requestParam.baseInfo.Version, requestParam.baseInfo.Userid,
        Digest(body),
    ];
}

public sealed class RankGetHttpRequest : HttpRequest<RankGetReq, RankGetResp>
{
    public override string path => RankHttp.Get;

    /// <summary>
    /// A call without arguments on this class lands here too, because C# prefers a fitting method
    /// of the derived class. It then sends an empty list of types, not the list of the call before.
    /// </summary>
    public void request(params IEnumerable<int> types)
    {
        body.Types_.Clear();
        body.Types_.Add(types);
        base.request(); // without "base" this would call itself with no values
    }
}

public sealed class RankGetRewardHttpRequest : HttpRequest<RankGetRewardReq, RankGetRewardResp>
{
    public override string path => RankHttp.GetReward;

    /// <summary>
    /// This class is started by the inherited request(), so the flag is set while packing, where no
    /// caller has to think of it.
    /// </summary>
    protected override void packData()
    {
        body.InOrder = true;
        base.packData();
    }
}

public sealed class RankGetRewardAckHttpRequest : HttpRequest<RankGetRewardAckReq, RankGetRewardAckResp>
{
    public override string path => RankHttp.GetRewardAck;

    protected override bool needsSave => true;

    public void request(IDictionary<int, int> ps)
    {
        body.Datas.Clear();
        body.Datas.Add(ps);
        request();
    }

    /// <summary>
    /// Wraps one reward in a map of one entry: type 3 and period 12 become 3 to 12. Several rewards
    /// fit into one call with the other overload.
    /// </summary>
    public void request(int type, int period) => request(new Dictionary<int, int> { [type] = period });
}

public sealed class ScoreRankSetHttpRequest : HttpRequest<ScoreRankSetReq, ScoreRankSetResp>
{
    public override string path => ScoreRankHttp.Set;

    public void request(IDictionary<string, RankSetQuery> objs)
    {
        body.Datas.Clear();
        body.Datas.Add(objs);
        request();
    }

    /// <summary>
    /// Uploads one score. The map of the earlier call is replaced, so two calls in a row don't add
    /// up to one upload of both.
    /// </summary>
    public void request(string key, RankSetQuery obj) => request(new Dictionary<string, RankSetQuery> { [key] = obj });
}

public sealed class ScoreRankGetHttpRequest : HttpRequest<ScoreRankGetReq, ScoreRankGetResp>
{
    public override string path => ScoreRankHttp.Get;

    public void request(IEnumerable<string> keys)
    {
        body.Keys.Clear();
        body.Keys.Add(keys);
        request();
    }
}

public sealed class ScoreRankGetRewardHttpRequest : HttpRequest<ScoreRankGetRewardReq, ScoreRankGetRewardResp>
{
    public override string path => ScoreRankHttp.GetReward;

    /// <summary>
    /// Null and an empty sequence lead to the same message, one without keys. The list is emptied
    /// before that, so null doesn't repeat the keys of an earlier call.
    /// </summary>
    public void request(IEnumerable<string>? keys)
    {
        body.Keys.Clear();
        body.Keys.Add(keys ?? []);
        request();
    }
}

public sealed class ScoreRankGetRewardAckHttpRequest : HttpRequest<ScoreRankGetRewardAckReq, ScoreRankGetRewardAckResp>
{
    public override string path => ScoreRankHttp.GetRewardAck;

    protected override bool needsSave => true;

    public void request(IDictionary<string, int> ps)
    {
        body.Datas.Clear();
        body.Datas.Add(ps);
        request();
    }
}

public sealed class TrialHDRankSetHttpRequest : HttpRequest<TrialHDRankSetReq, TrialHDRankSetResp>
{
    public override string path => TrialHDRankHttp.Set;

    public void request(IDictionary<int, RankSetQuery> objs)
    {
        body.Datas.Clear();
        body.Datas.Add(objs);
        request();
    }

    /// <summary>
    /// The type is used as the map's key only; obj.Type isn't set from it, so the caller fills the
    /// query himself.
    /// </summary>
    public void request(int type, RankSetQuery obj) => request(new Dictionary<int, RankSetQuery> { [type] = obj });
}

public sealed class TrialHDRankGetHttpRequest : HttpRequest<TrialHDRankGetReq, TrialHDRankGetResp>
{
    public override string path => TrialHDRankHttp.Get;

    public void request(IEnumerable<int> types)
    {
        body.Types_.Clear();
        body.Types_.Add(types);
        request();
    }
}

public sealed class TrialHDRankGetRewardHttpRequest : HttpRequest<TrialHDRankGetRewardReq, TrialHDRankGetRewardResp>
{
    public override string path => TrialHDRankHttp.GetReward;
}

public sealed class TrialHDRankGetRewardAckHttpRequest : HttpRequest<TrialHDRankGetRewardAckReq, TrialHDRankGetRewardAckResp>
{
    public override string path => TrialHDRankHttp.GetRewardAck;

    protected override bool needsSave => true;

    /// <param name="ps">The places that were paid, by event.</param>
    /// <param name="periods">The runs that they were reached in.</param>
    public void request(IDictionary<int, int> ps, IDictionary<int, int>? periods = null)
    {
        body.Datas.Clear();
        body.Datas.Add(ps);
        // Emptied even when no periods are given, because the runs of an earlier call would
        // otherwise be sent along with the new places.
        body.Periods.Clear();
        if (periods != null)
            body.Periods.Add(periods);
        request();
    }
}

public sealed class RaceHDRankCreateHttpRequest : HttpRequest<RaceHDRankCreateReq, RaceHDRankCreateResp>
{
    public override string path => RaceHDRankHttp.Create;

    /// <summary>
    /// Takes no rank id, unlike the get and set calls, which pass one beside the id and period. A
    /// new query replaces the old one whole, so no field of an earlier race stays behind.
    /// </summary>
    public void request(int id, int period, int score, int maxStage, int robot)
    {
        body.Data = new RaceHDRankCreateQuery { Id = id, Period = period, Score = score, MaxStage = maxStage, Robot = robot };
        request();
    }
}

public sealed class RaceHDRankGetHttpRequest : HttpRequest<RaceHDRankGetReq, RaceHDRankGetResp>
{
    public override string path => RaceHDRankHttp.Get;

    public void request(int id, int period, long rankId)
    {
        body.Data = new RaceHDRankGetQuery { Id = id, RankId = rankId, Period = period };
        request();
    }
}

public sealed class RaceHDRankSetHttpRequest : HttpRequest<RaceHDRankSetReq, RaceHDRankSetResp>
{
    public override string path => RaceHDRankHttp.Set;

    /// <summary>
    /// The values are neighbouring numbers, and an int turns into a long silently, so a swapped
    /// order can compile. Named arguments help at the call.
    /// </summary>
    public void request(int id, int period, long rankId, int score)
    {
        body.Data = new RaceHDRankSetQuery { Id = id, RankId = rankId, Period = period, Score = score };
        request();
    }
}
