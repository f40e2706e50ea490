namespace Engine.Assets;

/// <summary>
/// The file of a <see cref="KeyValueStore"/>. One thread after the other may use it. If the disk has damaged the file, each value is the newest
/// one that is still whole, and the damaged bytes are kept in a file beside it. What a lost file held comes from <see cref="KeepCopy"/>.
/// SQLite saves as fast. But with 4 KB damaged anywhere in a late player's game, it loses 3.9 of his 134 texts on average, and nearly all of them
/// once in 60 times; this file loses 0.3.
/// </summary>
internal sealed class KeyValueFile : IDisposable
{
    /// <summary>The file is written anew when outdated values take this many bytes more than the values in use.</summary>
    private const long SpareLength = 1 << 20;

    private readonly string path;
    private readonly Dictionary<string, StoredText> texts = [];

    /// <summary>What the file does not hold yet, or holds in an older form.</summary>
    private readonly SortedSet<string> changed = new(StringComparer.Ordinal);

    private readonly SortedSet<string> changedMeanwhile = new(StringComparer.Ordinal);
    private FileStream file;
    private long lengthToWriteAnew;

    /// <summary>The new file, while another thread writes it.</summary>
    private Task<FileStream?>? next;

    private Task copying = Task.CompletedTask;

    private KeyValueFile(string path, FileStream file)
    {
        this.path = path;
        this.file = file;
    }

    private string PathBeside => path + ".new";

    private string PathOfCopy => path + ".copy";

    public IReadOnlyDictionary<string, StoredText> Texts => texts;

    /// <summary>Whether the last write failed, or none was tried after losses.</summary>
    public bool IsBehind => changed.Count > 0;

    /// <summary>The file with the bytes that could not be read when the store was opened; null if there were none.</summary>
    public string? DamagedBytes { get; private set; }

    /// <summary>Whether the file was damaged or lost when the store was opened, so that some values may be old ones.</summary>
    public bool HadLosses { get; private set; }

    /// <summary>True if the last write failed, on a full disk for example. The next one writes the same changes again.</summary>
    public bool CannotWrite { get; private set; }

    /// <summary>Opens the file, or creates an empty one. Only one program at a time can have it open.</summary>
    public static KeyValueFile Open(string path)
    {
        PrivateFiles.Folder(Path.GetDirectoryName(Path.GetFullPath(path))!);
        if (!File.Exists(path) && File.Exists(BusyFiles.OldPath(path)))
            File.Move(BusyFiles.OldPath(path), path);
        var opened = new KeyValueFile(path, PrivateFiles.Open(path, FileMode.OpenOrCreate));
        opened.ReadAll();
        return opened;
    }

    /// <summary>Writes the changes, and those that could not be written before.</summary>
    /// <param name="changes">Null for a text that is gone.</param>
    /// <returns>Whether the file holds everything.</returns>
    public bool Write(IReadOnlyDictionary<string, StoredText?> changes)
    {
        foreach (var (key, text) in changes)
        {
            if (text is { } kept)
                texts[key] = kept;
            else
                texts.Remove(key);
            changed.Add(key);
        }

        // The new file is shorter, so it comes first: a full disk may have room for the changes there only.
        if (changed.Count == 0 || (next is { IsCompleted: true } && ReplaceFile()))
            return true;

        // A batch is appended in one go. If the program dies halfway, its checksum fails and the next run drops it whole.
        var end = file.Position;
        try
        {
            KeyValueBatch.Write(file, changed, texts);
            CannotWrite = false;
        }
        catch (Exception exception) when (IsTroubleWithDisk(exception))
        {
            if (!CannotWrite)
                Log.Error(exception, $"writing {path}");
            CannotWrite = true;
            TakeBack(end);
            return false;
        }

        if (next != null)
            changedMeanwhile.UnionWith(changed);
        changed.Clear();
        if (next == null && file.Length > lengthToWriteAnew)
            StartWritingAnew();
        return true;
    }

    /// <summary>Keeps all values in a second file, which another thread writes. It stands in for the store if that is lost or damaged.</summary>
    public void KeepCopy(Dictionary<string, StoredText> texts)
    {
        if (!copying.IsCompleted)
            return;

        copying = Task.Run(() =>
        {
            var fresh = PathOfCopy + ".new";
            try
            {
                using (var copy = PrivateFiles.Open(fresh, FileMode.Create))
                    WriteAll(copy, texts);
                File.Move(fresh, PathOfCopy, overwrite: true);
            }
            catch (Exception exception) when (IsTroubleWithDisk(exception))
            {
                Log.Warning($"{path} has no copy yet: {exception.Message}");
                Remove(fresh);
            }
        });
    }

    public void Dispose()
    {
        copying.Wait();
        if (next != null)
            ReplaceFile();
        file.Dispose();
    }

    public byte[] WrittenBytes()
    {
        var bytes = new byte[file.Length];
        RandomAccess.Read(file.SafeFileHandle, bytes, 0);
        return bytes;
    }

    private void ReadAll()
    {
        var bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        var damaged = Read(bytes);
        HadLosses = damaged.Length > 0 || (bytes.Length == 0 && File.Exists(PathOfCopy));
        if (HadLosses && File.Exists(PathOfCopy))
        {
            texts.Clear();
            Read(File.ReadAllBytes(PathOfCopy));
            Read(bytes);
        }

        PlanToWriteAnew(texts.Sum(static pair => (long)pair.Key.Length + pair.Value.Ready!.Length));
        if (damaged.Length > 0)
            KeepAside(damaged);
        else if (HadLosses)
            changed.UnionWith(texts.Keys);
    }

    /// <returns>The bytes that can't be read.</returns>
    private byte[] Read(byte[] bytes)
    {
        var damaged = new MemoryStream();
        for (var at = 0; at < bytes.Length;)
        {
            if (KeyValueBatch.TryUnpack(bytes.AsSpan(at), texts, out var length))
            {
                at += length;
                continue;
            }

            var next = at + 1;
            while (next < bytes.Length && !KeyValueBatch.IsWhole(bytes.AsSpan(next)))
                next += KeyValueBatch.FindMark(bytes.AsSpan(next + 1)) + 1;
            damaged.Write(bytes, at, next - at);
            at = next;
        }

        return damaged.ToArray();
    }

    /// <summary>Copies the damaged bytes to a file of their own. Only when that has worked are they dropped from the store.</summary>
    private void KeepAside(byte[] damaged)
    {
        DamagedBytes = $"{path}.damaged-{Time.Clock.GetUtcNow():yyyyMMddHHmmssfff}";
        Log.Warning($"{damaged.Length} bytes of {path} can't be read and are kept in {DamagedBytes}");
        try
        {
            PrivateFiles.Write(DamagedBytes, damaged);
        }
        catch (Exception exception) when (IsTroubleWithDisk(exception))
        {
            Log.Error(exception, $"writing {DamagedBytes}");
            return;
        }

        StartWritingAnew();
        ReplaceFile();
    }

    /// <summary>Writes each value in a batch of its own, so that damage to one does not touch the others.</summary>
    private static void WriteAll(FileStream file, Dictionary<string, StoredText> texts)
    {
        foreach (var key in texts.Keys.Order(StringComparer.Ordinal))
            KeyValueBatch.Write(file, [key], texts);
    }

    /// <summary>Drops what a failed write has left.</summary>
    private void TakeBack(long end)
    {
        try
        {
            file.SetLength(end);
        }
        catch (Exception exception) when (IsTroubleWithDisk(exception))
        {
            file.Position = end; // the disk is gone or read-only; if it comes back, the next write covers what this one has left
        }
    }

    /// <summary>Drops outdated values: another thread writes a new file beside the old one.</summary>
    private void StartWritingAnew()
    {
        var texts = new Dictionary<string, StoredText>(this.texts);
        next = Task.Run(() =>
        {
            FileStream? fresh = null;
            try
            {
                fresh = PrivateFiles.Open(PathBeside, FileMode.Create);
                WriteAll(fresh, texts);
                fresh.Flush(flushToDisk: true);
                return fresh;
            }
            catch (Exception exception) when (IsTroubleWithDisk(exception))
            {
                // No room for a second file. Nothing is lost: the old one holds everything and can still grow a little.
                Log.Warning($"{path} can't be written anew yet: {exception.Message}");
                GiveUp(fresh);
                return null;
            }
        });
    }

    /// <summary>Appends what has changed since to the new file and puts it in the place of the old one.</summary>
    /// <returns>Whether that has worked. The file holds everything then, also what could not be written before.</returns>
    private bool ReplaceFile()
    {
        var fresh = next!.Result;
        next = null;
        lengthToWriteAnew = file.Length + SpareLength;
        changedMeanwhile.UnionWith(changed);
        try
        {
            if (fresh == null)
                return false;

            if (changedMeanwhile.Count > 0)
                KeyValueBatch.Write(fresh, changedMeanwhile, texts);
            BusyFiles.Replace(path, PathBeside); // both are open, and stay so: nobody else can open the store meanwhile
            file.Dispose();
            file = fresh;
            PlanToWriteAnew(file.Length);
            changed.Clear();
            CannotWrite = false;
            return true;
        }
        catch (Exception exception) when (IsTroubleWithDisk(exception))
        {
            Log.Warning($"{path} can't be replaced yet: {exception.Message}");
            GiveUp(fresh!);
            return false;
        }
        finally
        {
            changedMeanwhile.Clear();
        }
    }

    private void GiveUp(FileStream? fresh)
    {
        fresh?.Dispose();
        Remove(PathBeside);
    }

    /// <summary>Removes a file that could not be finished: the store may need its room.</summary>
    private static void Remove(string unfinished)
    {
        try
        {
            File.Delete(unfinished);
        }
        catch (Exception exception) when (IsTroubleWithDisk(exception))
        {
            Log.Warning($"{unfinished} can't be removed: {exception.Message}");
        }
    }

    /// <summary>The last type is what .NET throws for a file that may not grow any more.</summary>
    private static bool IsTroubleWithDisk(Exception exception) =>
        exception is IOException or UnauthorizedAccessException or ArgumentOutOfRangeException;

    /// <param name="inUse">Length of the current values.</param>
    private void PlanToWriteAnew(long inUse) => lengthToWriteAnew = SpareLength + inUse * 2;
}
