using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Server;

/// <summary>All calls by their paths. Every answer carries a verdict; a handler that refuses throws a <see cref="Refusal"/>.</summary>
internal sealed class CallBook
{
    private readonly Dictionary<string, Answerer> answerers = [];

    private delegate Task<IMessage> Answerer(ReadOnlyMemory<byte> body, Func<BaseReq, Call> identify);

    public CallBook() => Add<AllGetReq, AllGetResp>("all/get", AllGet.Answer);

    public IReadOnlyCollection<string> Paths => answerers.Keys;

    /// <summary>Features add their sections of "all/get" here.</summary>
    public AllGet AllGet { get; } = new();

    /// <param name="path">Without the server's role, unless two roles answer it differently: "cloud/user/get".</param>
    public void Add<TRequest, TAnswer>(string path, Func<Call, TRequest, Task<TAnswer>> answer)
        where TRequest : IMessage<TRequest>, new()
        where TAnswer : IMessage<TAnswer>, new()
    {
        var parser = new MessageParser<TRequest>(() => new TRequest());
        var header = HeaderOf(new TRequest());
        var verdict = HeaderOf(new TAnswer());
        answerers.Add(path, async (body, identify) =>
        {
            var request = parser.ParseFrom(body.Span);
            TAnswer result;
            try
            {
                result = await answer(identify((BaseReq?)header.GetValue(request) ?? new BaseReq()), request);
            }
            catch (Refusal refusal)
            {
                result = new TAnswer();
                verdict.SetValue(result, new BaseResp { Status = refusal.Status, Message = refusal.Message });
            }

            // The game expects a verdict even if everything is fine.
            if (verdict.GetValue(result) == null)
                verdict.SetValue(result, new BaseResp());
            return result;
        });
    }

    public void Add<TRequest, TAnswer>(string path, Func<Call, TRequest, TAnswer> answer)
        where TRequest : IMessage<TRequest>, new()
        where TAnswer : IMessage<TAnswer>, new() =>
        Add<TRequest, TAnswer>(path, (call, request) => Task.FromResult(answer(call, request)));

    /// <param name="body">Has been read when this returns.</param>
    /// <returns>Null for an unknown path.</returns>
    public Task<IMessage>? Answer(string role, string path, ReadOnlyMemory<byte> body, Func<BaseReq, Call> identify) =>
        (answerers.GetValueOrDefault($"{role}/{path}") ?? answerers.GetValueOrDefault(path))?.Invoke(body, identify);

    private static IFieldAccessor HeaderOf(IMessage message) => message.Descriptor.FindFieldByName("baseinfo").Accessor;
}
