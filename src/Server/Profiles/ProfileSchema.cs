namespace Server;

/// <summary>What other players see of a player, as his last upload had it.</summary>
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
