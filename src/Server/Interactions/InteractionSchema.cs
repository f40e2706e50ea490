namespace Server;

/// <summary>The table of the numbers that players may read from each other.</summary>
internal sealed class InteractionSchema : ISchema
{
    public SchemaStep[] Steps =>
    [
        new("interactions", """
            CREATE TABLE interactions (
                user TEXT NOT NULL, key TEXT NOT NULL, value REAL NOT NULL, PRIMARY KEY (user, key)) WITHOUT ROWID;
            """) { Numbered = 1 },
    ];
}
