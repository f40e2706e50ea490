using System.Data.Common;
using Microsoft.Data.Sqlite;

namespace Game.Data;

/// <summary>
/// A database file. Values are always passed as parameters; only the names of tables and columns, which come from our code, are part of the
/// statements.
/// </summary>
public sealed partial class SqliteHelper : IDisposable
{
    private SqliteConnection? connection;

    public bool isOpen { get; private set; }

    public static SqliteHelper DbInDefaultPath(string dbName)
    {
        var db = new SqliteHelper();
        db.Open(DefaultPathForDb(dbName));
        return db;
    }

    /// <summary>A path in the player's folder, which is created if it is missing.</summary>
    public static string DefaultPathForDb(string dbName)
    {
        var folder = Folders.PersistentPath + "/.data/db";
        Directory.CreateDirectory(folder);
        return $"{folder}/{dbName}";
    }

    public void Open(string dbPath)
    {
        try
        {
            // Without pooling, closing the connection releases the file.
            connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = dbPath, Pooling = false }.ToString());
            connection.Open();
            isOpen = true;
            Log.Info("SqliteHelper: Connected to database " + dbPath);
        }
        catch (SqliteException error)
        {
            Log.Warning("SqliteHelper: " + error.Message);
        }
    }

    public void Close()
    {
        connection?.Dispose();
        connection = null;
        isOpen = false;
    }

    public void Dispose() => Close();

    /// <summary>The caller has to dispose the reader.</summary>
    /// <param name="values">The parameters $0, $1, ... of the statement.</param>
    public DbDataReader ExecuteQuery(string sqlQuery, params object?[] values)
    {
        var command = (connection ?? throw new InvalidOperationException("the database is not open")).CreateCommand();
        command.CommandText = sqlQuery;
        for (var i = 0; i < values.Length; i++)
            command.Parameters.AddWithValue($"${i}", values[i] ?? DBNull.Value);
        return command.ExecuteReader();
    }
}
