namespace Server;

/// <summary>What clans have written. A group needs no row: every clan has one, and its members are the clan's.</summary>
internal sealed class ChatSchema : ISchema
{
    public SchemaStep[] Steps =>
    [
        new("chat", """
            CREATE TABLE chatLines (
                id INTEGER PRIMARY KEY AUTOINCREMENT, clan INTEGER NOT NULL, user TEXT NOT NULL, time INTEGER NOT NULL,
                payload TEXT NOT NULL);
            CREATE INDEX linesOfClan ON chatLines (clan, id);
            CREATE INDEX linesByAge ON chatLines (time);
            """),
    ];
}
