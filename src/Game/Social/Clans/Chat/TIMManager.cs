using System.Net.Http.Headers;
using Google.Protobuf;
using Messages;

namespace Game.Social;

/// <param name="code">One of <see cref="ChatCode"/>.</param>
/// <param name="jsonParam">The lines of the answer: <see cref="TIMManager.LinesOf"/>.</param>
/// <param name="userData">The name of the group.</param>
public delegate void TIMCallback(int code, string desc, string jsonParam, string userData);

public enum TIMLoginStatus { LoggedIn = 1, LoggingIn, LoggedOut, LoggingOut }

/// <summary>The chat service of the game's server. Every callback comes in a later frame, and none after a logout.</summary>
public sealed partial class TIMManager : Singleton<TIMManager>
{
    /// <summary>Largest number of lines in one answer.</summary>
    public const int LimitCount = 50;

    private const float RetrySeconds = 1;

    /// <summary>Null while logged out.</summary>
    private CancellationTokenSource? session;

    public static IList<ChatLineModel> LinesOf(string jsonParam) =>
        jsonParam == "" ? [] : ChatResp.Parser.ParseJson(jsonParam).Lines;

    public TIMLoginStatus getLoginStatus() => session == null ? TIMLoginStatus.LoggedOut : TIMLoginStatus.LoggedIn;

    /// <summary>Sends no call: the chat uses the token of the game's login, which the server checks every time.</summary>
    public void login(string userId, TIMCallback callback)
    {
        logout();
        if (Failures.Has("chat-login"))
        {
            MainThread.Post(() => callback(ChatCode.NotLoggedIn, "refused", "", userId));
            return;
        }

        session = new CancellationTokenSource();
        MainThread.Post(() => callback(ChatCode.Done, "", "", userId));
    }

    public void logout()
    {
        session?.Cancel();
        session = null;
    }

    public void groupCreate(string groupId, TIMCallback callback) => Call(ChatHttp.Create, new() { Group = groupId }, callback);

    public void groupJoin(string groupId, TIMCallback callback) => Call(ChatHttp.Join, new() { Group = groupId }, callback);

    public void groupQuit(string groupId, TIMCallback callback) => Call(ChatHttp.Quit, new() { Group = groupId }, callback);

    /// <summary>The answer contains the line as the others get it.</summary>
    /// <param name="number">The <see cref="CallNumber"/> of a line that may be sent again; 0 for any other.</param>
    public void sendTextToGroup(string groupId, string json, TIMCallback callback, long number = 0)
    {
        if (Failures.Has("chat-send"))
        {
            MainThread.Post(() => callback(ChatCode.NoAnswer, "not delivered", "", groupId));
            return;
        }

        Call(ChatHttp.Send, new() { Group = groupId, Text = json, Sent = number == 0 ? CallNumber.Next() : number }, callback);
    }

    /// <param name="lastMsg">Loads the lines before this one; null loads the newest.</param>
    public void getMsgList(string groupId, ChatLineModel? lastMsg, TIMCallback callback) =>
        Call(ChatHttp.History, new() { Group = groupId, Line = lastMsg?.Id ?? 0 }, callback);

    /// <summary>Calls back with new lines, newest first, until the scope ends. After a lost connection it loads the missed ones.</summary>
    /// <param name="after">The id of the last known line.</param>
    public void Listen(Scope scope, string groupId, long after, Action<IList<ChatLineModel>> received)
    {
        if (session == null)
            return;

        var end = CancellationTokenSource.CreateLinkedTokenSource(session.Token);
        scope.Defer(() =>
        {
            end.Cancel();
            end.Dispose();
        });
        var ended = end.Token;
        Ask();

        void Ask() => WebRequest.LongPoll(
            Pack(ChatHttp.Listen, new() { Group = groupId, Line = after }), ChatHttp.ListenSeconds + 10, Hear, ended);

        void Hear(WebAnswer? answer)
        {
            var news = Unpack(answer);
            if (news.Lines.Count > 0)
            {
                after = news.Lines[0].Id;
                Ask();
                received(news.Lines);
            }
            else if (news.Baseinfo.Status == ChatCode.Done)
            {
                Ask();
            }
            else if (news.Baseinfo.Status == ChatCode.NoAnswer)
            {
                scope.Fresh("retry").After(RetrySeconds, Ask);
            }
        }
    }

    protected override void OnDestroyed()
    {
        logout();
        base.OnDestroyed();
    }

    private static HttpRequestMessage Pack(string path, ChatReq request) => new(HttpMethod.Post, HttpConfig.BaseChatUrl + path)
    {
        Headers = { Authorization = new AuthenticationHeaderValue("Bearer", HttpConfig.userToken) },
        Content = new ByteArrayContent(request.ToByteArray()) { Headers = { ContentType = new("application/x-protobuf") } },
    };

    private static ChatResp Unpack(WebAnswer? answer)
    {
        try
        {
            if (answer is { StatusCode: 200 } && ChatResp.Parser.ParseFrom(answer.Body) is { Baseinfo: not null } whole)
                return whole;
        }
        catch (InvalidProtocolBufferException)
        {
            // A damaged answer counts as no answer.
        }

        return new ChatResp { Baseinfo = new BaseResp { Status = ChatCode.NoAnswer, Message = "no answer" } };
    }

    private void Call(string path, ChatReq request, TIMCallback callback)
    {
        if (session is not { Token: var loggedOut })
        {
            MainThread.Post(() => callback(ChatCode.NotLoggedIn, "not logged in", "", request.Group));
            return;
        }

        WebRequest.Send(Pack(path, request), HttpConfig.connectTimeOut, answer =>
        {
            var result = Unpack(answer);
            if (!loggedOut.IsCancellationRequested)
                callback(result.Baseinfo.Status, result.Baseinfo.Message, result.Lines.Count > 0 ? $"{result}" : "", request.Group);
        });
    }
}
