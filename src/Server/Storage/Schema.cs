/*
 * Brings the database's tables up to date before the server uses them. ServerDatabase passes Steps
 * to Update on its writing connection, outside a transaction and before its writer thread starts.
 * Update finds which steps are done, refuses data it doesn't know, and runs the rest in one
 * savepoint, so a failure leaves the database as it was.
 */
namespace Server;

/// <summary>Creates or updates the database by running all missing steps of every <see cref="ISchema"/>.</summary>
internal static class Schema
{
    /// <summary>The <c>user_version</c> since steps have names. Before that, it was the number of steps.</summary>
    private const int NamedSteps = 3;

    public static List<SchemaStep> Steps => [.. new ServerParts().All<ISchema>().SelectMany(schema => schema.Steps)];

    /// <summary>Runs all missing steps in one transaction.</summary>
    public static void Update(SqliteConnection connection, List<SchemaStep> steps)
    {
        if (steps.CountBy(step => step.Name).FirstOrDefault(name => name.Value > 1).Key is { } twice)
            throw new InvalidOperationException($"two schema steps are called '{twice}'");

        var version = connection.Value<long>("PRAGMA user_version");
        // Older databases hold only a count: at version 2, steps with Numbered 1 or 2 are done,
        // and those without a number still run.
        var done = version == NamedSteps
            ? connection.Rows("SELECT name FROM schemaSteps", row => row.GetString(0))
            : [.. steps.Where(step => step.Numbered <= version).Select(step => step.Name)];
        if (version > NamedSteps || done.Except(steps.Select(step => step.Name)).Any())
            throw new InvalidDataException("a newer version of the game has written this data; please update the game");

        // Equal counts suffice: names are unique, and each done one is known by now.
        if (version == NamedSteps && done.Count == steps.Count)
            return;

        connection.Run("SAVEPOINT schema");
        try
        {
            connection.Run($"CREATE TABLE IF NOT EXISTS schemaSteps (name TEXT PRIMARY KEY) WITHOUT ROWID; PRAGMA user_version = {NamedSteps}");
            foreach (var step in steps)
            {
                if (!done.Contains(step.Name))
                    connection.Run(step.Statements);
                // Steps done under the old numbering are recorded too, since later starts read
                // only this table.
                connection.Run("INSERT OR IGNORE INTO schemaSteps (name) VALUES (?1)", step.Name);
            }
        }
        catch
        {
            connection.Run("ROLLBACK TO schema");
            throw;
        }
        finally
        {
            // ROLLBACK TO leaves the savepoint open, so it is released after a failure too.
            connection.Run("RELEASE schema");
        }
    }
}
