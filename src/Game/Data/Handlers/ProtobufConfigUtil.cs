using Google.Protobuf;

namespace Game.Data;

public static class ProtobufConfigUtil
{
    /// <summary>Null without bytes.</summary>
    public static A? ParseFrom<A>(byte[]? bytes) where A : class, IMessage, new() =>
        bytes == null || bytes.Length == 0 ? null : ParserCache<A>.Parser.ParseFrom(bytes) as A;
}

/// <summary>The parser of each message class.</summary>
public static class ParserCache<A> where A : class, IMessage, new()
{
    // The descriptor has it as well, but using that builds the descriptors of all configuration, which takes a tenth of a second.
    public static MessageParser Parser { get; } = (MessageParser)typeof(A).GetProperty(nameof(Parser))!.GetValue(null)!;
}
