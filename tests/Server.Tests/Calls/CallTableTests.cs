using System.Reflection;

namespace Server.Tests;

/// <summary>Every call of the server has its row: a test with its <see cref="CallAttribute"/>, or a line here that says why it needs none.</summary>
public sealed class CallTableTests : GameTest
{
    /// <summary>Calls that may be lost, repeated or late without harm, because they change nothing, or always to the same.</summary>
    private static readonly Dictionary<string, string[]> Harmless = new()
    {
        ["only reads"] =
        [
            "account/block", "account/query", "all/interactGet", "chat/history", "chat/listen", "cloud/user/get", "clan/search", "contentCheck0/get",
            "friend/get", "friend/getUser", "hdSetting/get", "heart/beat", "iap/pending", "mail/get", "notice/notice", "ntp/time", "open/get", "raceHDRank/get",
            "rank/get", "rank/getReward", "rewardChannel/get", "scoreRank/get", "scoreRank/getReward", "sysconfig/get", "sysLogicConfig/get",
            "trialHDRank/get", "trialHDRank/getReward", "clan/trialGetReward", "user/get",
        ],
        ["reads, and forgets the notice of a new role"] = ["all/get", "clan/get"],
        ["stores nothing"] = ["user/set", "chat/create", "chat/join", "chat/quit"],
        ["creates the player's code once"] = ["inviteCode/get"],
        ["begins a session; a guest without an answer begins as another one, and has lost nothing"] = ["account/login"],
        ["stores the name that the player has typed"] = ["inviteCode/update"],
        ["clears all lines"] = ["chat/delete"],
        ["replaces the last match, which only allows a visit"] = ["friend/matchUser"],
    };

    [Fact]
    public void Every_call_that_changes_something_is_tried_with_a_bad_line()
    {
        var tried = typeof(CallTableTests).Assembly.GetTypes().SelectMany(type => type.GetMethods())
            .SelectMany(method => method.GetCustomAttributes<CallAttribute>()).Select(row => row.Path).Distinct();
        StartServer(GameTables.Load(), mode: new ServerMode(HasConsole: true));

        var known = tried.Concat(Harmless.Values.SelectMany(calls => calls)).ToList();
        var (untried, gone) = (World.Running.Calls.Except(known).ToList(), known.Except(World.Running.Calls).ToList());
        Assert.True(untried.Count == 0, $"neither a [Call] of a test nor a line here names {string.Join(", ", untried)}");
        Assert.True(gone.Count == 0, $"the server has no call {string.Join(", ", gone)}");
    }
}
