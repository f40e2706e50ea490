namespace Server;

/// <summary>The table of chat lines. Chat groups need no table: each clan is one.</summary>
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
        new("chat: sent", "ALTER TABLE chatLines ADD COLUMN sent INTEGER NOT NULL DEFAULT 0;"),
    ];
}
