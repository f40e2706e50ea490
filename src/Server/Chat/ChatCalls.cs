using Game.Social;

namespace Server;

/// <summary>The chat of the clans. Each call checks the membership, so leaving the clan ends reading and writing.</summary>
internal sealed class ChatCalls(ServerDatabase database, ChatLog log) : IServerFeature
{
    /// <summary>One line a second is allowed, as an average over this many seconds: notices come in bursts.</summary>
    private const int PaceSeconds = 5;

    public void AddTo(CallBook calls)
    {
        Add(ChatHttp.Send, Send);
        Add(ChatHttp.Listen, Listen);
        Add(ChatHttp.Delete, Delete);
        AddAtOnce(ChatHttp.History, (call, request) => Lines(call, request, 0, request.Line > 0 ? request.Line : long.MaxValue));
        AddAtOnce(ChatHttp.Create, (call, request) =>
            throw new Refusal(Caller(call, request).Role == UserClanRole.Admin ? ChatCode.GroupExists : ChatCode.NotAllowed));
        AddAtOnce(ChatHttp.Join, (call, request) =>
        {
            Caller(call, request);
            return new ChatResp();
        });
        AddAtOnce(ChatHttp.Quit, (call, _) =>
        {
            call.CheckPlayer();
            return new ChatResp();
        });

        void Add(string path, Func<Call, ChatReq, Task<ChatResp>> answer) => calls.Add($"chat/{path}", answer);
        void AddAtOnce(string path, Func<Call, ChatReq, ChatResp> answer) => calls.Add($"chat/{path}", answer);
    }

    /// <summary>A group's name begins with the id of its clan.</summary>
    private static Member Require(SqliteConnection connection, Call call, ChatReq request) =>
        Clans.MemberOf(connection, call.User) is { } member && request.Group.StartsWith($"{member.Clan}_", StringComparison.Ordinal)
            ? member
            : throw new Refusal(ChatCode.NotAllowed, "当前不在门派内");

    private Member Caller(Call call, ChatReq request) => database.Read(connection => Require(connection, call, request));

    /// <summary>Checks the right after reading, so that a member who has just been expelled gets no later line.</summary>
    private ChatResp Lines(Call call, ChatReq request, long after, long before) => database.Read(connection =>
    {
        var lines = ChatLog.Between(connection, Require(connection, call, request).Clan, after, before, call.Seconds);
        Require(connection, call, request);
        return new ChatResp { Lines = { log.Renamed(connection, lines) } };
    });

    private async Task<ChatResp> Send(Call call, ChatReq request)
    {
        var (clan, line) = await database.Write(connection =>
        {
            var sender = Require(connection, call, request);
            if (ChatLog.Find(connection, sender, request.Sent) is { } known)
                return (sender.Clan, known); // the game hasn't received the answer
            if (ChatLog.CountSince(connection, sender, call.Seconds - PaceSeconds) >= PaceSeconds)
                throw new Refusal(ChatCode.TooFast);

            return (sender.Clan, log.Add(connection, sender, ChatWords.Read(request.Text, sender.Role), call.Seconds, request.Sent));
        });
        log.Wake(clan);
        return new ChatResp { Lines = { line } };
    }

    /// <summary>Answers as soon as there is a new line, and with none when the time is over or the server stops.</summary>
    private async Task<ChatResp> Listen(Call call, ChatReq request)
    {
        var news = log.NextNews(Caller(call, request).Clan);
        if (Lines(call, request, request.Line, long.MaxValue) is { Lines.Count: > 0 } missed)
            return missed;

        await news.WaitAsync(TimeSpan.FromSeconds(ChatHttp.ListenSeconds), call.ServerStops)
            .ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        return Lines(call, request, request.Line, long.MaxValue);
    }

    private Task<ChatResp> Delete(Call call, ChatReq request) => database.Write(connection =>
    {
        if (Require(connection, call, request) is not { Role: UserClanRole.Admin } leader)
            throw new Refusal(ChatCode.NotAllowed);

        ChatLog.Clear(connection, leader.Clan);
        return new ChatResp();
    });
}
