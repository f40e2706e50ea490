using Google.Protobuf;

namespace Game.Data;

public static class ProtobufConfigUtil
{
    /// <summary>None without bytes.</summary>
    public static A? ParseFrom<A>(byte[]? bytes) where A : class, IMessage, new() =>
        bytes == null || bytes.Length == 0 ? null : ParserCache<A>.Parser.ParseFrom(bytes) as A;
}

/// <summary>The one parser of each message class.</summary>
public static class ParserCache<A> where A : class, IMessage, new()
{
    // Asking the descriptor for it would first put together the descriptors of all configuration, which takes a tenth of a second.
    public static MessageParser Parser { get; } = (MessageParser)typeof(A).GetProperty(nameof(Parser))!.GetValue(null)!;
}
