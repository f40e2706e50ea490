using System.Globalization;
using Engine;
using Engine.Assets;

namespace Server;

/// <summary>
/// The database's file. It is copied once a day, and replaced by its newest intact copy when it is damaged or missing.
/// </summary>
internal sealed class DatabaseFile(string folder, TimeProvider clock)
{
    private const int KeptCopies = 7;
    private const string CopyFolder = "copies";

    /// <summary>The file itself, its write-ahead log and the log's index.</summary>
    private static readonly string[] Endings = ["", "-wal", "-shm"];

    private readonly string path = Path.Join(folder, "games.db");
    private readonly string copyFolder = Path.Join(folder, CopyFolder);
    private string? copiedDay;

    /// <summary>Whether a damaged database was replaced at this start.</summary>
    public bool WasDamaged { get; private set; }

    private List<string> Copies => CopiesIn(copyFolder);

    public SqliteConnection Connect() => Connect(path);

    /// <summary>Called before the first connection. Afterwards there is an intact database, or none for a new one.</summary>
    public void Prepare()
    {
        PrivateFiles.Folder(folder);
        foreach (var ending in Endings)
            PrivateFiles.Close(path + ending);

        var isThere = new FileInfo(path) is { Exists: true, Length: > 0 };
        if (isThere && IsWhole(path))
            return;

        WasDamaged = isThere;
        SetAside();
        if (Copies.Find(IsWhole) is { } copy)
        {
            Log.Warning($"{path} goes on from {copy}");
            File.Copy(copy, path + ".new", overwrite: true);
            File.Move(path + ".new", path, overwrite: true);
        }
        else
        {
            PrivateFiles.Write(path, []); // SQLite gives its log the rights of this file
        }
    }

    public string Today => clock.GetUtcNow().ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    /// <summary>Copies the database once a day. Call it outside of a transaction.</summary>
    public void CopyDaily(SqliteConnection connection, string day)
    {
        if (day == copiedDay)
            return;

        copiedDay = day;
        var unfinished = Path.Join(copyFolder, "unfinished");
        try
        {
            var copies = Copies;
            var newest = Path.GetFileNameWithoutExtension(copies.FirstOrDefault("000000"));
            if (newest.EndsWith(day, StringComparison.Ordinal))
                return;

            _ = int.TryParse(newest[..6], CultureInfo.InvariantCulture, out var number);
            PrivateFiles.Folder(copyFolder);
            PrivateFiles.Write(unfinished, []);
            try
            {
                connection.Run("VACUUM INTO ?1", unfinished);
                File.Move(unfinished, Path.Join(copyFolder, $"{number + 1:000000}-{day}.db"));
            }
            finally
            {
                File.Delete(unfinished);
            }

            foreach (var old in copies.Skip(KeptCopies - 1))
                File.Delete(old);
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException or SqliteException)
        {
            Log.Warning($"today's copy of {path} can't be made: {trouble.Message}");
        }
    }

    /// <summary>Asks the copies of a connection's database, the newest first, until one has an answer.</summary>
    public static T? FindInCopies<T>(SqliteConnection connection, Func<SqliteConnection, T?> find)
        where T : class
    {
        var folder = Path.Join(Path.GetDirectoryName(connection.DataSource), CopyFolder);
        List<string> copies;
        try
        {
            copies = CopiesIn(folder);
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{folder} can't be read: {trouble.Message}");
            return null;
        }

        foreach (var path in copies)
        {
            try
            {
                using var copy = new SqliteConnection(
                    new SqliteConnectionStringBuilder { DataSource = path, Mode = SqliteOpenMode.ReadOnly, Pooling = false }.ToString());
                copy.Open();
                if (find(copy) is { } found)
                    return found;
            }
            catch (SqliteException trouble)
            {
                Log.Warning($"{path} can't be read: {trouble.Message}");
            }
        }

        return null;
    }

    /// <summary>The newest first. They are numbered, since the date in their names may be wrong.</summary>
    private static List<string> CopiesIn(string folder) => Directory.Exists(folder)
        ? [.. Directory.GetFiles(folder, "??????-*.db").OrderDescending(StringComparer.Ordinal)]
        : [];

    private static SqliteConnection Connect(string file)
    {
        var connection = new SqliteConnection(
            new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        connection.Open();
        connection.Run("PRAGMA busy_timeout = 5000");
        return connection;
    }

    /// <summary>Whether the file is intact. Problems with the disk say nothing about the file, and are thrown.</summary>
    private static bool IsWhole(string file)
    {
        try
        {
            using var connection = Connect(file);
            return connection.Value<string>("PRAGMA quick_check(1)") == "ok";
        }
        catch (SqliteException damage) when (damage.SqliteErrorCode is SqliteError.Corrupt or SqliteError.NotADatabase)
        {
            return false;
        }
    }

    /// <summary>Moves the damaged files away, the log first: applied to another file it would damage that one.</summary>
    private void SetAside()
    {
        var aside = $"{path}.damaged-{clock.GetUtcNow():yyyyMMddHHmmssfff}";
        foreach (var ending in Enumerable.Reverse(Endings))
        {
            if (new FileInfo(path + ending) is not { Exists: true, Length: > 0 })
                continue;

            Log.Warning($"{path + ending} can't be used and is kept as {aside + ending}");
            File.Move(path + ending, aside + ending);
        }
    }
}
