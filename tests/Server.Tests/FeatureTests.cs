/*
 * Two rules for the schema steps are checked: the text of a step that players have run stays the
 * same, and Schema.Update brings an old database up to date without losing its players. The first
 * compares hashes with a ledger file, the second builds an old database in memory and updates it
 * several times.
 */
using System.Security.Cryptography;
using System.Text;
using Microsoft.Data.Sqlite;

namespace Server.Tests;

/// <summary>How features bring their tables and calls.</summary>
public class FeatureTests
{
    [Fact]
    public void No_step_changes_that_a_players_database_has_run()
    {
        var ledger = new Ledger("Server.Tests/steps.txt");
        // Line endings are made equal before hashing, so a checkout with other ones gives the same
        // eight digits.
        ledger.Note("steps", Schema.Steps.OrderBy(static step => step.Name, StringComparer.Ordinal).Select(static step =>
            $"{step.Name}: {Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(step.Statements.ReplaceLineEndings("\n"))))[..8]}"));

        var changes = ledger.Settle();
        Assert.True(changes.Count == 0, $"""
            {string.Join('\n', changes)}
            A step runs once in a database, so what changes in an old one reaches no player: leave it as it was, and add another.
            For those that no player has yet: ACCEPT=1 ./test FeatureTests
            """);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_database_with_numbered_steps_keeps_its_players_and_gets_what_it_lacks(int version)
    {
        using var connection = new SqliteConnection("Data Source=:memory:");
        connection.Open();
        // Builds the database as it stood at that version, where user_version was the mark of what
        // had run.
        foreach (var step in Schema.Steps.Where(step => step.Numbered <= version))
            connection.Run(step.Statements);
        connection.Run($"PRAGMA user_version = {version}; INSERT INTO users (id, number, created) VALUES ('ann', 1, 0)");

        // The new step stands before those that have already run, so Update cannot go by position
        // in the list.
        List<SchemaStep> later = [new("birds", "CREATE TABLE birds (name TEXT)"), .. Schema.Steps];
        Schema.Update(connection, Schema.Steps);
        Assert.Throws<SqliteException>(() => Schema.Update(connection, [.. later, new("broken", "CREATE NONSENSE")]));
        // This works only if the failed update left no birds table without a record of it. The
        // repeat must do nothing, as CREATE TABLE would throw.
        Schema.Update(connection, later);
        Schema.Update(connection, later);

        Assert.Equal("ann", connection.Value<string>("SELECT id FROM users"));
        // The query fails if either table is missing, which is what it is here to find out.
        Assert.Equal(0, connection.Value<long>("SELECT count(*) FROM tieLogins, birds"));
        Assert.Throws<InvalidDataException>(() => Schema.Update(connection, Schema.Steps)); // the game from before the birds
    }
}
