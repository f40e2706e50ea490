/*
 * Gives the steps of SQL that build the account tables. Their order matters, since the last one
 * alters a table that the first creates. Name and password lie in the row of the player himself,
 * while devices, sessions and ties point to him by his id.
 */
namespace Server;

/// <summary>Tables of players, their devices and sessions, and the accounts that are bound to their games.</summary>
internal sealed class AccountSchema : ISchema
{
    /// <summary>
    /// Many players can be without a name, because SQLite lets NULL repeat in a unique column.
    /// NOCASE makes "Anna" and "anna" one name, also for lookups. The added column needs its
    /// default, as SQLite refuses a new NOT NULL column without one.
    /// </summary>
    public SchemaStep[] Steps =>
    [
        new("accounts", """
            CREATE TABLE users (
                id TEXT PRIMARY KEY, number INTEGER NOT NULL UNIQUE, name TEXT UNIQUE COLLATE NOCASE, password BLOB, salt BLOB,
                created INTEGER NOT NULL, lastLogin INTEGER NOT NULL DEFAULT 0, lastActivity INTEGER NOT NULL DEFAULT 0,
                blocked INTEGER NOT NULL DEFAULT 0, packTime REAL NOT NULL DEFAULT 0) WITHOUT ROWID;
            CREATE TABLE devices (user TEXT NOT NULL, device BLOB NOT NULL, PRIMARY KEY (user, device)) WITHOUT ROWID;
            CREATE TABLE sessions (token BLOB PRIMARY KEY, user TEXT NOT NULL, replaced INTEGER NOT NULL DEFAULT 0) WITHOUT ROWID;
            CREATE INDEX sessionsOfUser ON sessions (user);
            CREATE TABLE ties (
                channel TEXT NOT NULL, account TEXT NOT NULL, user TEXT NOT NULL, PRIMARY KEY (channel, account)) WITHOUT ROWID;
            CREATE TABLE closedChannels (user TEXT NOT NULL, channel TEXT NOT NULL, PRIMARY KEY (user, channel)) WITHOUT ROWID;
            """) { Numbered = 1 },
        new("accounts: logins a day", """
            CREATE TABLE tieLogins (
                channel TEXT NOT NULL, account TEXT NOT NULL COLLATE NOCASE, day INTEGER NOT NULL, count INTEGER NOT NULL,
                PRIMARY KEY (channel, account)) WITHOUT ROWID;
            """) { Numbered = 2 },
        new("accounts: uploads of a session", "ALTER TABLE sessions ADD COLUMN lastUpload INTEGER NOT NULL DEFAULT 0;"),
    ];
}
