using Microsoft.Data.Sqlite;

namespace Server.Tests;

/// <summary>How features bring their tables and calls.</summary>
public class FeatureTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_database_with_numbered_steps_keeps_its_players_and_gets_what_it_lacks(int version)
    {
        using var connection = new SqliteConnection("Data Source=:memory:");
        connection.Open();
        foreach (var step in Schema.Steps.Where(step => step.Numbered <= version))
            connection.Run(step.Statements);
        connection.Run($"PRAGMA user_version = {version}; INSERT INTO users (id, number, created) VALUES ('ann', 1, 0)");

        List<SchemaStep> later = [new("birds", "CREATE TABLE birds (name TEXT)"), .. Schema.Steps];
        Schema.Update(connection, Schema.Steps);
        Assert.Throws<SqliteException>(() => Schema.Update(connection, [.. later, new("broken", "CREATE NONSENSE")]));
        Schema.Update(connection, later);
        Schema.Update(connection, later);

        Assert.Equal("ann", connection.Value<string>("SELECT id FROM users"));
        Assert.Equal(0, connection.Value<long>("SELECT count(*) FROM tieLogins, birds"));
        Assert.Throws<InvalidDataException>(() => Schema.Update(connection, Schema.Steps)); // the game from before the birds
    }
}
