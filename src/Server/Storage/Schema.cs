using Microsoft.Data.Sqlite;

namespace Server.Storage;

/// <summary>The tables, and how an older database becomes a present one. A step is never changed once players have it.</summary>
internal static class Schema
{
    private static readonly string[] Steps =
    [
        """
        CREATE TABLE users (
            id TEXT PRIMARY KEY, number INTEGER NOT NULL UNIQUE, name TEXT UNIQUE COLLATE NOCASE, password BLOB, salt BLOB,
            created INTEGER NOT NULL, lastLogin INTEGER NOT NULL DEFAULT 0, lastActivity INTEGER NOT NULL DEFAULT 0,
            blocked INTEGER NOT NULL DEFAULT 0, packTime REAL NOT NULL DEFAULT 0) WITHOUT ROWID;
        CREATE TABLE devices (user TEXT NOT NULL, device BLOB NOT NULL, PRIMARY KEY (user, device)) WITHOUT ROWID;
        CREATE TABLE sessions (token BLOB PRIMARY KEY, user TEXT NOT NULL, replaced INTEGER NOT NULL DEFAULT 0) WITHOUT ROWID;
        CREATE INDEX sessionsOfUser ON sessions (user);
        CREATE TABLE ties (channel TEXT NOT NULL, account TEXT NOT NULL, user TEXT NOT NULL, PRIMARY KEY (channel, account)) WITHOUT ROWID;
        CREATE TABLE closedChannels (user TEXT NOT NULL, channel TEXT NOT NULL, PRIMARY KEY (user, channel)) WITHOUT ROWID;
        CREATE TABLE saves (state INTEGER PRIMARY KEY AUTOINCREMENT, user TEXT NOT NULL, name TEXT NOT NULL, saved INTEGER NOT NULL, json BLOB NOT NULL);
        CREATE INDEX savesOfUser ON saves (user, name, state, saved);
        CREATE TABLE interactions (user TEXT NOT NULL, key TEXT NOT NULL, value REAL NOT NULL, PRIMARY KEY (user, key)) WITHOUT ROWID;
        CREATE TABLE trials (
            user TEXT NOT NULL, module TEXT NOT NULL, begins INTEGER NOT NULL, ends INTEGER NOT NULL, weaponType TEXT NOT NULL,
            equipment INTEGER NOT NULL, PRIMARY KEY (user, module)) WITHOUT ROWID;
        CREATE TABLE periods (schedule TEXT PRIMARY KEY, number INTEGER NOT NULL, begins INTEGER NOT NULL, ends INTEGER NOT NULL) WITHOUT ROWID;
        """,
        """
        CREATE TABLE tieLogins (
            channel TEXT NOT NULL, account TEXT NOT NULL COLLATE NOCASE, day INTEGER NOT NULL, count INTEGER NOT NULL,
            PRIMARY KEY (channel, account)) WITHOUT ROWID;
        """,
    ];

    public static void Update(SqliteConnection connection)
    {
        var have = connection.Value<long>("PRAGMA user_version");
        if (have > Steps.Length)
            throw new InvalidDataException("a newer version of the game has written this data; please update the game");

        for (var step = (int)have; step < Steps.Length; step++)
            connection.Run($"BEGIN; {Steps[step]} PRAGMA user_version = {step + 1}; COMMIT");
    }
}
