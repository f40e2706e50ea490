namespace Server;

/// <summary>The table of player profiles, from each player's last upload.</summary>
internal sealed class ProfileSchema : ISchema
{
    public SchemaStep[] Steps =>
    [
        new("profiles", """
            CREATE TABLE profiles (
                user TEXT PRIMARY KEY, name TEXT NOT NULL, avatar INTEGER NOT NULL, title INTEGER NOT NULL,
                titleEnds INTEGER NOT NULL, maxStage INTEGER NOT NULL, houseLevel INTEGER NOT NULL,
                stickers INTEGER NOT NULL) WITHOUT ROWID;
            """),
    ];
}
