/*
 * Composes SQL for tables whose names and columns are given at run time. Each method checks that
 * its lists fit together, quotes the names through Name and writes values as $0, $1 and so on,
 * which ExecuteQuery binds by position. Run is for statements without a result, while
 * ReadFullTable and Select return a reader that the caller must dispose.
 */
using System.Data.Common;
using Microsoft.Data.Sqlite;

namespace Game.Data;

/// <summary>Builds statements for any table.</summary>
public sealed partial class SqliteHelper
{
    private const int Misuse = 21;

    /// <summary>
    /// An operator cannot be a bound parameter and becomes part of the statement's text, so Select
    /// accepts only these.
    /// </summary>
    private static readonly string[] Operations = ["=", "<>", "<", ">", "<=", ">=", "LIKE"];

    public DbDataReader ReadFullTable(string tableName) => ExecuteQuery("SELECT * FROM " + tableName);

    public void CreateTable(string tableName, IReadOnlyList<string> columns, IReadOnlyList<string> colType)
    {
        Expect(columns.Count == colType.Count, "columns.Length != colType.Length");
        // Column "id" with type "INTEGER" is written as "id" "INTEGER"; both parts are quoted.
        Run($"CREATE TABLE {Name(tableName)} ({Join(", ", columns, i => $"{Name(columns[i])} {Name(colType[i])}")})");
    }

    public void DeleteAll(string tableName) => Run($"DELETE FROM {Name(tableName)}");

    /// <summary>One value for each column of the table.</summary>
    public void Insert(string tableName, IReadOnlyList<object?> values) =>
        Run($"INSERT INTO {Name(tableName)} VALUES ({Join(", ", values, static i => $"${i}")})", [.. values]);

    public void Insert(string tableName, IReadOnlyList<string> columns, IReadOnlyList<object?> values)
    {
        // Columns and values pair up by index: for columns a and b the statement ends in ("a",
        // "b") VALUES ($0, $1).
        Expect(columns.Count == values.Count, "columns.Length != values.Length");
        Run(
            $"INSERT INTO {Name(tableName)} ({Join(", ", columns, i => Name(columns[i]))}) VALUES ({Join(", ", values, static i => $"${i}")})",
            [.. values]);
    }

    /// <summary>Changes the row in which the column <paramref name="selectKey"/> has that value.</summary>
    public void Update(
        string tableName, IReadOnlyList<string> columns, IReadOnlyList<object?> values, string selectKey, object? selectValue)
    {
        Expect(columns.Count == values.Count, "columns.Length != values.Length");
        // The condition's value takes the number after the last new value, as it is appended to
        // the array. With two columns, SET uses $0 and $1 and WHERE uses $2.
        Run(
            $"UPDATE {Name(tableName)} SET {Join(", ", columns, i => $"{Name(columns[i])} = ${i}")} WHERE {Name(selectKey)} = ${values.Count}",
            [.. values, selectValue]);
    }

    /// <summary>Deletes the rows in which all columns have these values.</summary>
    public void Delete(string tableName, IReadOnlyList<string> columns, IReadOnlyList<object?> values)
    {
        // At least one column is required, since WHERE would otherwise have no condition.
        Expect(columns.Count == values.Count && columns.Count > 0, "columns.Length != values.Length");
        Run($"DELETE FROM {Name(tableName)} WHERE {Join(" AND ", columns, i => $"{Name(columns[i])} = ${i}")}", [.. values]);
    }

    /// <summary>The rows that meet all conditions: col[0] operation[0] values[0], and so on.</summary>
    public DbDataReader Select(
        string tableName, IReadOnlyList<string> items, IReadOnlyList<string> col, IReadOnlyList<string> operation, IReadOnlyList<object?> values)
    {
        // The three lists describe one condition per index, so they need equal lengths and at
        // least one entry.
        Expect(
            col.Count == operation.Count && operation.Count == values.Count && col.Count > 0,
            "col.Length != operation.Length != values.Length");
        Expect(operation.All(Operations.Contains), $"an operation is one of {string.Join(' ', Operations)}");
        return ExecuteQuery(
            $"SELECT {Join(", ", items, i => Name(items[i]))} FROM {Name(tableName)} WHERE {Join(" AND ", col, i => $"{Name(col[i])} {operation[i]} ${i}")}",
            [.. values]);
    }

    /// <summary>
    /// Throws before the statement is run, with the same exception type that SQLite errors have.
    /// </summary>
    private static void Expect(bool condition, string otherwise)
    {
        if (!condition)
            throw new SqliteException(otherwise, Misuse);
    }

    /// <summary>
    /// Doubles the quotes inside a name so that they cannot end it: a"b becomes "a""b".
    /// </summary>
    private static string Name(string name) => $"\"{name.Replace("\"", "\"\"")}\"";

    /// <summary>
    /// Passes the index, not the element, to write, so that one number can pick a column and name
    /// its parameter. An empty list gives an empty text.
    /// </summary>
    private static string Join<T>(string separator, IReadOnlyList<T> things, Func<int, string> write) =>
        string.Join(separator, Enumerable.Range(0, things.Count).Select(write));

    /// <summary>
    /// Disposes the reader at once, as these statements have no rows to read.
    /// </summary>
    private void Run(string statement, params object?[] values) => ExecuteQuery(statement, values).Dispose();
}
