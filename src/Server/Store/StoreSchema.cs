namespace Server;

/// <summary>Tables of chest orders, and of gift codes with their users.</summary>
internal sealed class StoreSchema : ISchema
{
    public SchemaStep[] Steps =>
    [
        new("chest orders", """
            CREATE TABLE chestOrders (
                id INTEGER PRIMARY KEY AUTOINCREMENT, user TEXT NOT NULL, opened INTEGER NOT NULL, status INTEGER NOT NULL,
                maxStage INTEGER NOT NULL, model BLOB NOT NULL);
            CREATE INDEX chestOrdersOfUser ON chestOrders (user, id);
            """),

        // Codes are upper case. begins and ends are Unix seconds; ends and maxUses are 0 for no limit.
        // type is a row of redeem.json.
        new("gift codes", """
            CREATE TABLE giftCodes (
                code TEXT PRIMARY KEY, type INTEGER NOT NULL, rewards TEXT NOT NULL,
                begins INTEGER NOT NULL DEFAULT 0, ends INTEGER NOT NULL DEFAULT 0, maxUses INTEGER NOT NULL DEFAULT 0);
            CREATE TABLE giftCodeUses (code TEXT NOT NULL, user TEXT NOT NULL, PRIMARY KEY (code, user));
            INSERT INTO giftCodes (code, type, rewards, maxUses) VALUES
                ('TALLOWMERE', 1, '{"gem": 200, "gold": 10000}', 0),
                ('SMALLFRY', 1, '{"key1": 2, "key2": 2, "iron": 300}', 0),
                ('LAOSHE', 1, '{"honor": 200, "prop121": 1}', 0),
                ('INKRIVER', 1, '{"bucket203": 1}', 0),
                ('FIRSTCOME', 2, '{"key4": 1}', 1);
            """),
    ];
}
