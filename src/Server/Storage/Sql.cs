using System.Runtime.CompilerServices;

namespace Server;

/// <summary>
/// Short forms for statements. Values are always passed as parameters: ?1, ?2 … in the text. Begin a transaction with a statement, too: an
/// object of <c>BeginTransaction</c> wouldn't know those that were prepared before it.
/// </summary>
internal static class Sql
{
    /// <summary>Each connection's statements that nobody runs at the moment, by their text. To prepare one takes longer than most take to run.</summary>
    private static readonly ConditionalWeakTable<SqliteConnection, Dictionary<string, SqliteCommand>> Idle = [];

    public static int Run(this SqliteConnection connection, string text, params ReadOnlySpan<object?> values) =>
        Execute(connection, text, values, static command => command.ExecuteNonQuery());

    /// <summary>The first column of the first row; the type's default if there is no row or the column is null.</summary>
    public static T? Value<T>(this SqliteConnection connection, string text, params ReadOnlySpan<object?> values) =>
        Execute(connection, text, values, static command =>
        {
            using var reader = command.ExecuteReader();
            return reader.Read() && !reader.IsDBNull(0) ? reader.GetFieldValue<T>(0) : default;
        });

    public static List<T> Rows<T>(
        this SqliteConnection connection, string text, Func<SqliteDataReader, T> read, params ReadOnlySpan<object?> values) =>
        Execute(connection, text, values, command =>
        {
            using var reader = command.ExecuteReader();
            var rows = new List<T>();
            while (reader.Read())
                rows.Add(read(reader));
            return rows;
        });

    private static T Execute<T>(SqliteConnection connection, string text, ReadOnlySpan<object?> values, Func<SqliteCommand, T> run)
    {
        var idle = Idle.GetOrCreateValue(connection);
        if (!idle.Remove(text, out var command)) // removed while it runs: who reads its rows may need the same statement
        {
            command = connection.CreateCommand();
            command.CommandText = text;
            for (var i = 0; i < values.Length; i++)
                command.Parameters.Add(new SqliteParameter { ParameterName = $"?{i + 1}" });
        }

        for (var i = 0; i < values.Length; i++)
            command.Parameters[i].Value = values[i] ?? DBNull.Value;
        var isWhole = false;
        try
        {
            var result = run(command);
            isWhole = true;
            return result;
        }
        finally
        {
            foreach (SqliteParameter parameter in command.Parameters)
                parameter.Value = DBNull.Value; // it may be a saved game
            if (!isWhole || !idle.TryAdd(text, command))
                command.Dispose();
        }
    }
}
