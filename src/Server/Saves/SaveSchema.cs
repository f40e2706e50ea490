namespace Server;

/// <summary>Tables of the players' saved games, and of the equipment that they have on trial.</summary>
internal sealed class SaveSchema : ISchema
{
    public SchemaStep[] Steps =>
    [
        new("saves", """
            CREATE TABLE saves (
                state INTEGER PRIMARY KEY AUTOINCREMENT, user TEXT NOT NULL, name TEXT NOT NULL, saved INTEGER NOT NULL,
                json BLOB NOT NULL);
            CREATE INDEX savesOfUser ON saves (user, name, state, saved);
            CREATE TABLE trials (
                user TEXT NOT NULL, module TEXT NOT NULL, begins INTEGER NOT NULL, ends INTEGER NOT NULL, weaponType TEXT NOT NULL,
                equipment INTEGER NOT NULL, PRIMARY KEY (user, module)) WITHOUT ROWID;
            """) { Numbered = 1 },
        new("saves: stamps", "CREATE TABLE uploadStamps (user TEXT PRIMARY KEY, stamp REAL NOT NULL) WITHOUT ROWID;"),
        new("saves: version", "ALTER TABLE uploadStamps ADD COLUMN version TEXT NOT NULL DEFAULT '';"),
    ];
}
