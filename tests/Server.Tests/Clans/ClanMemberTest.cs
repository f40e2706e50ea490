namespace Server.Tests;

/// <summary>The running game of a clan member, with the server and a leader who only calls it.</summary>
public abstract class ClanMemberTest : GameTest
{
    protected static ClanData Own => Hub.clanData;

    protected static string UserId => Account.userId!;

    /// <returns>The leader.</returns>
    protected ClanCaller Join()
    {
        LaunchAs(SamplePlayer.Mid);
        return JoinClan();
    }

    /// <summary>The running game joins a new clan on its server.</summary>
    protected ClanCaller JoinClan()
    {
        var leader = new ClanCaller(World);
        JoinClan(leader, leader.Found("Tea House"));
        return leader;
    }

    protected static void JoinClan(ClanCaller leader, int clan)
    {
        Hub.addApplyJoinRequest(clan);
        PlayUntil(() => Http.clanApplyJoinRequest.status == HttpStatus.Succ);
        Assert.Equal(0, leader.Reply(clan, UserId));
        Hub.updateClanDelay();
        PlayUntil(() => Own.hasClan);
    }
}
