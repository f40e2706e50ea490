using System.Buffers;
using System.Buffers.Text;
using System.Text;
using Engine;
using Game.Data;
using Google.Protobuf;

namespace Server;

/// <summary>
/// The tables of an upload. They are deciphered where they lie in the request and unpacked into memory that the server keeps, since getting new memory
/// for a large one can take as long as deciphering it.
/// </summary>
/// <param name="key">The player's.</param>
internal sealed class UploadedTables(string key) : IDisposable
{
    private const int Name = 1, Value = 2; // of an entry in a message's map

    /// <summary>By name, each as gzipped JSON.</summary>
    public Dictionary<string, ArraySegment<byte>> Packed { get; } = [];

    /// <summary>The JSON of those that the server itself reads; all together may be too large for the memory.</summary>
    public Dictionary<string, PooledBytes> Json { get; } = [];

    /// <summary>The tables in an upload, still enciphered.</summary>
    public static IEnumerable<(string Name, ArraySegment<byte> Value)> In(ArraySegment<byte> request) =>
        from data in Fields(request, PackUpdateReq.DataFieldNumber)
        from table in Fields(data, PackQuery.DatasFieldNumber)
        select (Encoding.UTF8.GetString(Fields(table, Name).LastOrDefault([])), Fields(table, Value).LastOrDefault([]));

    /// <returns>False if the table is damaged or enciphered with another key.</returns>
    public bool Add(string name, ArraySegment<byte> value, bool isRead)
    {
        if (Base64.DecodeFromUtf8InPlace(value, out var length) != OperationStatus.Done || XXTEA.DecryptInPlace(value[..length], key) is not { } text
            || Base64.DecodeFromUtf8InPlace(value[..text], out length) != OperationStatus.Done)
            return false;

        var packed = value[..length];
        var json = SaveStore.Unpack(packed);
        var isSound = json != null && SaveStore.IsObject(json.Written);
        if (isSound)
            Packed[name] = packed;
        if (isSound && isRead)
            Json[name] = json!;
        else
            json?.Dispose();
        return isSound;
    }

    public void Dispose()
    {
        foreach (var json in Json.Values)
            json.Dispose();
    }

    /// <summary>The contents of a field that is a text, bytes or a message, as often as it occurs.</summary>
    private static IEnumerable<ArraySegment<byte>> Fields(ArraySegment<byte> message, int field)
    {
        using var input = new CodedInputStream(message.Array, message.Offset, message.Count);
        while (input.ReadTag() is not 0 and var tag)
        {
            var start = (int)input.Position;
            input.SkipLastField();
            var end = (int)input.Position;
            if (tag == WireFormat.MakeTag(field, WireFormat.WireType.LengthDelimited))
            {
                using var skipped = new CodedInputStream(message.Array, start, end - start);
                var length = skipped.ReadLength();
                yield return new ArraySegment<byte>(message.Array!, end - length, length);
            }
        }
    }
}
