/*
 * Builds the SQL text for creating and emptying a table and hands it to Run, with table names,
 * column names and column types each passed through Name first.
 */
using Microsoft.Data.Sqlite;

namespace Game.Data;

/// <summary>Builds statements for any table.</summary>
public sealed partial class SqliteHelper
{
    private const int Misuse = 21;

    public void CreateTable(string tableName, IReadOnlyList<string> columns, IReadOnlyList<string> colType)
    {
        // Names and types are paired by index, so unequal counts throw before anything runs.
        Expect(columns.Count == colType.Count, "columns.Length != colType.Length");
        Run($"CREATE TABLE {Name(tableName)} ({Join(", ", columns, i => $"{Name(columns[i])} {Name(colType[i])}")})");
    }

    public void DeleteAll(string tableName) => Run($"DELETE FROM {Name(tableName)}");

    private static void Expect(bool condition, string otherwise)
    {
        if (!condition)
            throw new SqliteException(otherwise, Misuse);
    }
}
