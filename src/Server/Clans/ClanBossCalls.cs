using Game.Net;
using Game.Social;

namespace Server;

/// <summary>The calls for the clan's boss. The rules are in <see cref="ClanBosses"/>.</summary>
internal sealed class ClanBossCalls(ServerDatabase database, ClanBosses bosses, ClanRecords records, ClanCalendar calendar)
    : IServerFeature
{
    public void AddTo(CallBook calls)
    {
        calls.Add<ClanStartTrialReq, ClanStartTrialResp>(ClanHttp.StartTrial, Start);
        calls.Add<ClanStopTrialReq, ClanStopTrialResp>(ClanHttp.StopTrial, Stop);
        calls.Add<ClanTrialGetRewardReq, ClanTrialGetRewardResp>(ClanHttp.TrialGetReward, Reward);
        calls.Add<ClanTrialGetRewardAckReq, ClanTrialGetRewardAckResp>(ClanHttp.TrialGetRewardAck, Acknowledge);
    }

    /// <summary>The answer also tells a player if he was expelled.</summary>
    private async Task<ClanStartTrialResp> Start(Call call, ClanStartTrialReq request)
    {
        var answer = new ClanStartTrialResp();
        answer.Data = await records.After(call, (connection, week) => answer.CanStart =
            Clans.MemberOf(connection, call.User) is { } member && bosses.TryLock(connection, member, week, call.Seconds, request.Fight));
        return answer;
    }

    /// <summary>Ignores the health that the game sends: the server keeps its own count.</summary>
    private async Task<ClanStopTrialResp> Stop(Call call, ClanStopTrialReq request) => new()
    {
        Data = await records.After(call, (connection, _) => bosses.Report(connection, Clans.Require(connection, call.User), request)),
    };

    private async Task<ClanTrialGetRewardResp> Reward(Call call, ClanTrialGetRewardReq request)
    {
        var week = (await calendar.Week(call)).Number;
        var waiting = database.Read(connection => bosses.Waiting(connection, Clans.Require(connection, call.User), week));
        return new ClanTrialGetRewardResp { Data = waiting };
    }

    private async Task<ClanTrialGetRewardAckResp> Acknowledge(Call call, ClanTrialGetRewardAckReq request)
    {
        var week = (await calendar.Week(call)).Number;
        return await database.Write(connection =>
        {
            var member = Clans.Require(connection, call.User);
            return request.Period < week && ClanBosses.Close(connection, member.Clan, member.User, request.Period)
                ? new ClanTrialGetRewardAckResp()
                : throw new Refusal(ClanErrorCode.ClanTrialGetRewardAckFail);
        });
    }
}
