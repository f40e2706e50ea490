/*
 * Reads typed assets out of a container by name. Open checks the signature and turns the index
 * into a list of entries with their places in the file; it reads no contents. Load and LoadAll
 * pick entries by kind and name, and Read fetches the bytes through the shared handle and passes
 * them to the loader in AssetTypes. An asset that needs its bytes later goes through ReadPart,
 * which opens the path anew and so doesn't depend on the handle.
 */
using System.Text;
using Microsoft.Win32.SafeHandles;

namespace Engine.Assets;

/// <summary>
/// A container file with many typed, named assets, made by <see cref="AssetFileWriter"/>. The file stays open until
/// <see cref="Close"/>; an asset is read when it is asked for, and the caller keeps it.
/// </summary>
public sealed class AssetFile
{
    internal static ReadOnlySpan<byte> Signature => "ASSETS1\n"u8;

    private readonly SafeFileHandle handle;
    /// <summary>
    /// Offsets count from the start of the file, not of the container. The list is complete before
    /// the constructor runs and isn't changed afterwards, so background loads walk it without a
    /// lock.
    /// </summary>
    private readonly List<(string Name, string Kind, long Offset, int Length)> entries;

    private AssetFile(string path, SafeFileHandle handle, List<(string, string, long, int)> entries)
    {
        Path = path;
        this.handle = handle;
        this.entries = entries;
    }

    public string Path { get; }

    public bool IsOpen => !handle.IsClosed;

    public IEnumerable<string> Names => entries.Select(entry => entry.Name);

    /// <summary>Null, with one warning, if the file is missing or is no container.</summary>
    /// <param name="offset">Where the container begins within the file.</param>
    public static AssetFile? Open(string path, long offset = 0)
    {
        SafeFileHandle? handle = null;
        try
        {
            // This sharing mode lets BusyFiles.Replace rename the file on Windows while it is open
            // here.
            handle = File.OpenHandle(path, share: BusyFiles.Replaceable);
            return new AssetFile(path, handle, ReadIndex(handle, offset));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or ArgumentException or InvalidDataException)
        {
            // The handle is already open if ReadIndex throws, and no AssetFile exists yet that
            // could close it.
            handle?.Dispose();
            Log.WarnOnce($"container {path}", $"the container {path} can't be opened: {exception.Message}");
            return null;
        }
    }

    public static PendingResult<AssetFile> OpenAsync(string path, long offset = 0) => MainThread.InBackground(() => Open(path, offset));

    /// <summary>The asset of that name and type, or null. Upper and lower case are the same.</summary>
    public T? Load<T>(string name) where T : class
    {
        // Throws if no loader is registered for the type, whereas a missing asset gives null.
        var kind = AssetTypes.KindOf<T>();
        foreach (var entry in entries)
        {
            if (entry.Kind == kind && string.Equals(entry.Name, name, StringComparison.OrdinalIgnoreCase))
                return Read<T>(entry);
        }

        return null;
    }

    public PendingResult<T> LoadAsync<T>(string name) where T : class => MainThread.InBackground(() => Load<T>(name));

    /// <summary>All readable assets of a type, in the order in which they were packed.</summary>
    public List<T> LoadAll<T>() where T : class
    {
        var kind = AssetTypes.KindOf<T>();
        // Read returns null for a broken asset, and OfType drops it, so one bad entry doesn't
        // spoil the rest.
        return entries.Where(entry => entry.Kind == kind).Select(Read<T>).OfType<T>().ToList();
    }

    /// <summary>Assets that were loaded from it stay.</summary>
    public void Close() => handle.Dispose();

    private T? Read<T>((string Name, string Kind, long Offset, int Length) entry) where T : class
    {
        // The two readers below capture this local and the entry, so holding on to them doesn't
        // keep the AssetFile alive.
        var path = Path;
        var place = $"'{entry.Name}' of {path}";
        // The array starts with arbitrary content, so it may be passed on only after ReadExactly
        // has filled it. It can be shorter than the asset, which is why Length is set separately
        // below.
        var bytes = GC.AllocateUninitializedArray<byte>(AssetTypes.NeededOf<T>(entry.Length));
        try
        {
            ReadExactly(handle, bytes, entry.Offset);
        }
        catch (Exception exception) when (exception is IOException or ObjectDisposedException)
        {
            Log.WarnOnce($"asset {place}", $"{place} can't be read: {exception.Message}");
            return null;
        }

        return AssetTypes.Load<T>(
            new AssetEntry(entry.Name, entry.Kind, bytes, this, ReadAgain, (start, part) => ReadPart(path, entry.Offset + start, part))
            {
                Length = entry.Length,
            }, place);

        byte[]? ReadAgain()
        {
            // Takes the full length, even if the first read fetched just the beginning.
            var again = GC.AllocateUninitializedArray<byte>(entry.Length);
            return ReadPart(path, entry.Offset, again) ? again : null;
        }
    }

    private static bool ReadPart(string path, long offset, Memory<byte> part)
    {
        try
        {
            using var handle = File.OpenHandle(path, share: BusyFiles.Replaceable);
            ReadExactly(handle, part.Span, offset);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private static List<(string, string, long, int)> ReadIndex(SafeFileHandle handle, long offset)
    {
        // Layout of a container: signature, length of the index, index, contents.
        var length = RandomAccess.GetLength(handle);
        var head = new byte[Signature.Length + sizeof(int)];
        ReadExactly(handle, head, offset);
        var indexLength = BitConverter.ToInt32(head, Signature.Length);
        // The index must fit into what is left of the file, which also bounds the allocation
        // below: with 100 bytes and offset 0, it may have at most 88.
        if (!head.AsSpan().StartsWith(Signature) || indexLength < 0 || indexLength > length - offset - head.Length)
            throw new InvalidDataException($"no container begins at byte {offset}");

        var index = new byte[indexLength];
        ReadExactly(handle, index, offset + head.Length);
        using var reader = new BinaryReader(new MemoryStream(index), Encoding.UTF8);
        var entries = new List<(string, string, long, int)>();
        // The index stores sizes but no places, so contents must follow in index order. One entry
        // "a" of kind "text" takes 2 + 5 + 4 = 11 bytes of index, and its contents begin at 8 + 4
        // + 11 = 23.
        var at = offset + head.Length + indexLength;
        while (reader.BaseStream.Position < indexLength)
        {
            var (name, kind, size) = (reader.ReadString(), reader.ReadString(), reader.ReadInt32());
            if (size < 0 || size > length - at)
                throw new InvalidDataException($"the file ends within '{name}'");

            entries.Add((name, kind, at, size));
            at += size;
        }

        return entries;
    }

    private static void ReadExactly(SafeFileHandle handle, Span<byte> buffer, long offset)
    {
        // A single read may return fewer bytes than asked for, so it goes on until the buffer is
        // full. An empty buffer needs no read; a count of 0 means the end of the file.
        while (buffer.Length > 0)
        {
            var count = RandomAccess.Read(handle, buffer, offset);
            if (count == 0)
                throw new EndOfStreamException($"the file ends at byte {offset}");

            buffer = buffer[count..];
            offset += count;
        }
    }
}
