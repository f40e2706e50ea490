namespace Server;

/// <summary>Makes a new or older database a present one, by running the steps of every <see cref="ISchema"/> that it lacks.</summary>
internal static class Schema
{
    /// <summary>The <c>user_version</c> since steps have names. Before, it counted them.</summary>
    private const int NamedSteps = 3;

    public static List<SchemaStep> Steps => [.. new ServerParts().All<ISchema>().SelectMany(schema => schema.Steps)];

    /// <summary>All missing steps, or none.</summary>
    public static void Update(SqliteConnection connection, List<SchemaStep> steps)
    {
        if (steps.CountBy(step => step.Name).FirstOrDefault(name => name.Value > 1).Key is { } twice)
            throw new InvalidOperationException($"two schema steps are called '{twice}'");

        var version = connection.Value<long>("PRAGMA user_version");
        var done = version == NamedSteps
            ? connection.Rows("SELECT name FROM schemaSteps", row => row.GetString(0))
            : [.. steps.Where(step => step.Numbered <= version).Select(step => step.Name)];
        if (version > NamedSteps || done.Except(steps.Select(step => step.Name)).Any())
            throw new InvalidDataException("a newer version of the game has written this data; please update the game");

        if (version == NamedSteps && done.Count == steps.Count)
            return;

        using var all = connection.BeginTransaction();
        connection.Run($"CREATE TABLE IF NOT EXISTS schemaSteps (name TEXT PRIMARY KEY) WITHOUT ROWID; PRAGMA user_version = {NamedSteps}");
        foreach (var step in steps)
        {
            if (!done.Contains(step.Name))
                connection.Run(step.Statements);
            connection.Run("INSERT OR IGNORE INTO schemaSteps (name) VALUES (?1)", step.Name);
        }

        all.Commit();
    }
}
