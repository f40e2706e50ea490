using System.Collections.Concurrent;
using SQLitePCL;

namespace Server;

/// <summary>
/// The server's database with the saved game of every player on this machine. Changes are on the disk before the answer is
/// sent.
/// </summary>
internal sealed class ServerDatabase : IDisposable
{
    private readonly DatabaseFile file;
    private readonly BlockingCollection<Job> waiting = [];
    private readonly ConcurrentBag<SqliteConnection> readers = [];
    private readonly Thread writer;

    /// <exception cref="SqliteException">Also when the database can be read, but not written.</exception>
    public ServerDatabase(DatabaseFile file)
    {
        this.file = file;
        file.Prepare();
        var connection = file.Connect();
        try
        {
            connection.Run("PRAGMA journal_mode = WAL");
            connection.Run("PRAGMA synchronous = FULL"); // each commit is on the disk, also after a power cut
            connection.Run("PRAGMA wal_autocheckpoint = 0"); // ShortenLog does it
            Schema.Update(connection, Schema.Steps);
            connection.Run("PRAGMA application_id = 1"); // any write: a full disk shall show now, and not as a failing login
        }
        catch
        {
            connection.Dispose();
            throw;
        }

        writer = new Thread(() => WriteAll(connection)) { Name = "saved games", IsBackground = true };
        writer.Start();
    }

    /// <summary>
    /// Runs the work in a transaction; if it throws, nothing is changed. Calls that wait at the same time share one commit, since the disk takes
    /// as long for fifty of them as for one.
    /// </summary>
    public Task<T> Write<T>(Func<SqliteConnection, T> work)
    {
        var job = new Job<T>(work);
        waiting.Add(job);
        return job.Done.Task;
    }

    public T Read<T>(Func<SqliteConnection, T> work)
    {
        if (!readers.TryTake(out var connection))
            connection = file.Connect();
        try
        {
            return work(connection);
        }
        finally
        {
            readers.Add(connection);
        }
    }

    /// <summary>Finishes waiting work, then closes.</summary>
    public void Dispose()
    {
        waiting.CompleteAdding();
        writer.Join();
        foreach (var reader in readers)
            reader.Dispose();
    }

    private void WriteAll(SqliteConnection connection)
    {
        using (connection)
        {
            var jobs = new List<Job>();
            while (waiting.TryTake(out var first, Timeout.Infinite))
            {
                jobs.Clear();
                jobs.Add(first);
                while (jobs.Count < 100 && waiting.TryTake(out var next))
                    jobs.Add(next);
                var today = file.Today; // read before the commit: if a new day begins during it, the next changes make that day's copy
                Commit(connection, jobs);
                file.CopyDaily(connection, today);
                ShortenLog(connection);
            }
        }
    }

    private static void Commit(SqliteConnection connection, List<Job> jobs)
    {
        try
        {
            connection.Run("BEGIN IMMEDIATE");
            foreach (var job in jobs)
            {
                connection.Run("SAVEPOINT job");
                if (!job.TryRun(connection))
                    connection.Run("ROLLBACK TO job");
                connection.Run("RELEASE job");
            }

            connection.Run("COMMIT");
        }
        catch (SqliteException trouble) // a full disk, for example: none of them counts
        {
            try
            {
                connection.Run("ROLLBACK");
            }
            catch (SqliteException)
            {
                // SQLite has already rolled back.
            }

            foreach (var job in jobs)
                job.Fail(trouble);
        }

        foreach (var job in jobs)
            job.Tell();
    }

    /// <summary>
    /// Moves what has gathered in the log into the database's file, after the answers. SQLite itself would do it within a commit, and every fifth
    /// large upload would wait for it.
    /// </summary>
    private static void ShortenLog(SqliteConnection connection)
    {
        const int PagesWritten = 9, Enough = 1000;
        _ = raw.sqlite3_db_status(connection.Handle, PagesWritten, out var pages, out _, resetFlg: 0);
        if (pages < Enough)
            return;

        try
        {
            connection.Run("PRAGMA wal_checkpoint");
            _ = raw.sqlite3_db_status(connection.Handle, PagesWritten, out _, out _, resetFlg: 1);
        }
        catch (SqliteException)
        {
            // A full disk, for example. The log keeps everything, and the next commit tries again.
        }
    }

    private abstract class Job
    {
        public abstract bool TryRun(SqliteConnection connection);

        public abstract void Fail(Exception trouble);

        /// <summary>Completes the caller's task. Only called after a successful commit.</summary>
        public abstract void Tell();
    }

    private sealed class Job<T>(Func<SqliteConnection, T> work) : Job
    {
        private T? result;
        private Exception? trouble;

        public TaskCompletionSource<T> Done { get; } = new(TaskCreationOptions.RunContinuationsAsynchronously);

        public override bool TryRun(SqliteConnection connection)
        {
            try
            {
                result = work(connection);
                return true;
            }
            catch (Exception exception)
            {
                trouble = exception;
                return false;
            }
        }

        public override void Fail(Exception exception) => trouble ??= exception;

        public override void Tell()
        {
            if (trouble == null)
                Done.SetResult(result!);
            else
                Done.SetException(trouble);
        }
    }
}
