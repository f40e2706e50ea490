using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine.Assets;

/// <summary>
/// Texts by name, kept on disk: all that the player has reached. Changes stay in memory until <see cref="Flush"/>, which
/// writes them together: whatever happens to the program meanwhile, the next run finds all of them or none.
/// </summary>
public sealed class KeyValueStore : IDisposable
{
    /// <summary>Outdated values may fill this much of the file, or as much as the values in use, before it is written anew.</summary>
    private const long SpareLength = 1 << 20;

    private static KeyValueStore? player;

    private readonly string path;
    private readonly Dictionary<string, string> values = [];
    private readonly SortedSet<string> changed = new(StringComparer.Ordinal);
    private FileStream file;
    private long lengthInUse;

    private KeyValueStore(string path, FileStream file)
    {
        this.path = path;
        this.file = file;
    }

    /// <summary>The store of the player whose folder this run uses.</summary>
    public static KeyValueStore Player => player ??= Open(Path.Join(Folders.PersistentPath, "player.store"));

    public IEnumerable<string> Keys => values.Keys;

    /// <summary>Opens the store, or makes an empty one. Only one program at a time can have it open.</summary>
    public static KeyValueStore Open(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var store = new KeyValueStore(path, OpenFile(path, FileMode.OpenOrCreate));
        store.ReadAll();
        return store;
    }

    public string? Get(string key) => values.GetValueOrDefault(key);

    public bool Has(string key) => values.ContainsKey(key);

    public void Set(string key, string value)
    {
        if (values.TryGetValue(key, out var old) && old == value)
            return;

        values[key] = value;
        changed.Add(key);
    }

    public void Delete(string key)
    {
        if (values.Remove(key))
            changed.Add(key);
    }

    /// <summary>Writes what changed since the last flush. Costs nothing when nothing did.</summary>
    public void Flush()
    {
        if (changed.Count == 0)
            return;

        // A batch is appended in one go. If the program dies halfway, its checksum fails and the next run drops it whole.
        var end = file.Position;
        try
        {
            file.Write(Batch.Pack(changed, values));
        }
        catch (IOException exception)
        {
            // The disk is full, say: half a batch would hide all later ones. The changes wait for the next flush.
            Log.Error(exception, $"writing {path}");
            file.SetLength(end);
            return;
        }

        changed.Clear();
        if (file.Length > SpareLength + lengthInUse * 2)
            WriteAnew();
    }

    public void Dispose()
    {
        Flush();
        file.Dispose();
        if (player == this)
            player = null;
    }

    internal static void Reset() => player?.Dispose();

    private static FileStream OpenFile(string path, FileMode mode) => new(path, mode, FileAccess.ReadWrite, FileShare.None, bufferSize: 0);

    private void ReadAll()
    {
        var bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        var at = 0;
        while (Batch.TryUnpack(bytes.AsSpan(at), values, out var length))
            at += length;

        if (at < bytes.Length)
        {
            Log.Warning($"the last {bytes.Length - at} bytes of {path} were not written to the end and are dropped");
            file.SetLength(at);
        }

        file.Position = at;
        lengthInUse = values.Sum(pair => (long)pair.Key.Length + pair.Value.Length);
    }

    /// <summary>Leaves outdated values behind: writes a new file beside the old one, then puts it in its place.</summary>
    private void WriteAnew()
    {
        var beside = path + ".new";
        var next = OpenFile(beside, FileMode.Create);
        next.Write(Batch.Pack(new SortedSet<string>(values.Keys, StringComparer.Ordinal), values));
        next.Flush(flushToDisk: true);
        File.Move(beside, path, overwrite: true);
        file.Dispose();
        file = next;
        lengthInUse = next.Length;
    }

    /// <summary>Length and checksum of what follows, then key, mark and value of each change.</summary>
    private static class Batch
    {
        private const int HeadLength = 8;

        public static byte[] Pack(IEnumerable<string> keys, Dictionary<string, string> values)
        {
            var bytes = new MemoryStream();
            bytes.Write(new byte[HeadLength]);
            using var writer = new BinaryWriter(bytes, Encoding.UTF8);
            foreach (var key in keys)
            {
                var kept = values.TryGetValue(key, out var value);
                writer.Write(key);
                writer.Write(kept);
                if (kept)
                    writer.Write(value!);
            }

            var packed = bytes.ToArray();
            BitConverter.TryWriteBytes(packed.AsSpan(0), packed.Length - HeadLength);
            BitConverter.TryWriteBytes(packed.AsSpan(4), Checksum(packed.AsSpan(HeadLength)));
            return packed;
        }

        public static bool TryUnpack(ReadOnlySpan<byte> bytes, Dictionary<string, string> values, out int length)
        {
            length = 0;
            if (bytes.Length < HeadLength)
                return false;

            var size = BitConverter.ToInt32(bytes);
            if (size <= 0 || size > bytes.Length - HeadLength)
                return false;

            var body = bytes.Slice(HeadLength, size);
            if (BitConverter.ToUInt32(bytes[4..]) != Checksum(body))
                return false;

            using var reader = new BinaryReader(new MemoryStream(body.ToArray()), Encoding.UTF8);
            while (reader.BaseStream.Position < size)
            {
                var key = reader.ReadString();
                if (reader.ReadBoolean())
                    values[key] = reader.ReadString();
                else
                    values.Remove(key);
            }

            length = HeadLength + size;
            return true;
        }

        private static uint Checksum(ReadOnlySpan<byte> bytes)
        {
            var sum = uint.MaxValue;
            foreach (var eight in MemoryMarshal.Cast<byte, ulong>(bytes))
                sum = BitOperations.Crc32C(sum, eight);
            foreach (var one in bytes[(bytes.Length & ~7)..])
                sum = BitOperations.Crc32C(sum, one);
            return sum;
        }
    }
}
