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
    public static MessageParser Parser { get; } = new A().Descriptor.Parser;
}
