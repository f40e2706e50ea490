/*
 * Creates the tables that Clans and ClanTaskCalls work on, in three steps whose order matters,
 * since the last one reads clanBosses from the first. The calling code leans on the keys:
 * clanMembers.user is unique, so a player is in one clan at a time, and the key of clanCounts lets
 * an insert add to the week's existing row instead of making a second one. When a clan is
 * dissolved, Clans deletes from five of these tables by their clan column, so that column must
 * keep its name.
 */
namespace Server;

/// <summary>
/// Tables of clans, members and their actions. Weekly rows carry their period, so nothing has to be reset when a week begins.
/// </summary>
internal sealed class ClanSchema : ISchema
{
    /// <summary>
    /// seniority grows with each insert and is not reused, so a player who leaves and joins again
    /// goes to the back of the order by which Clans picks an heir. UNIQUE (user, sent) makes INSERT
    /// OR IGNORE change no row for a known upload, which is how ClanTaskCalls notices a repeat. The
    /// last step gives each fighter in clanBosses one fight numbered 0, with clan and period from
    /// his row with the latest lockEnds: from 1000 and 2000, begins becomes 1700.
    /// </summary>
    public SchemaStep[] Steps =>
    [
        new("clans", """
            CREATE TABLE clans (id INTEGER PRIMARY KEY, name TEXT NOT NULL UNIQUE COLLATE NOCASE, exp REAL NOT NULL DEFAULT 0);
            CREATE TABLE clanMembers (
                seniority INTEGER PRIMARY KEY AUTOINCREMENT, user TEXT NOT NULL UNIQUE, clan INTEGER NOT NULL,
                role INTEGER NOT NULL, exp REAL NOT NULL DEFAULT 0);
            CREATE INDEX membersOfClan ON clanMembers (clan);
            CREATE TABLE clanApplications (
                clan INTEGER NOT NULL, user TEXT NOT NULL, time INTEGER NOT NULL, PRIMARY KEY (clan, user)) WITHOUT ROWID;
            CREATE INDEX applicationsOfUser ON clanApplications (user);
            CREATE TABLE clanNews (id INTEGER PRIMARY KEY, user TEXT NOT NULL, time INTEGER NOT NULL, kind INTEGER NOT NULL);
            CREATE INDEX clanNewsOfUser ON clanNews (user);
            CREATE TABLE clanCounts (
                clan INTEGER NOT NULL, period INTEGER NOT NULL, user TEXT NOT NULL, key TEXT NOT NULL, count REAL NOT NULL,
                PRIMARY KEY (clan, period, user, key)) WITHOUT ROWID;
            CREATE TABLE clanAllowances (
                user TEXT NOT NULL, kind TEXT NOT NULL, day INTEGER NOT NULL, used INTEGER NOT NULL,
                PRIMARY KEY (user, kind)) WITHOUT ROWID;
            CREATE TABLE clanRequests (
                id INTEGER PRIMARY KEY AUTOINCREMENT, clan INTEGER NOT NULL, user TEXT NOT NULL, equipment INTEGER NOT NULL,
                time INTEGER NOT NULL, count INTEGER NOT NULL DEFAULT 0);
            CREATE INDEX requestsOfClan ON clanRequests (clan, time);
            CREATE INDEX requestsOfUser ON clanRequests (user, time);
            CREATE TABLE clanGifts (request INTEGER NOT NULL, user TEXT NOT NULL);
            CREATE INDEX giftsToRequest ON clanGifts (request, user);
            CREATE TABLE clanBosses (
                clan INTEGER NOT NULL, period INTEGER NOT NULL, level INTEGER NOT NULL, wave INTEGER NOT NULL,
                fullHealth REAL NOT NULL, health REAL NOT NULL, fighter TEXT NOT NULL, lockEnds INTEGER NOT NULL,
                PRIMARY KEY (clan, period)) WITHOUT ROWID;
            CREATE TABLE clanDamage (
                id INTEGER PRIMARY KEY AUTOINCREMENT, clan INTEGER NOT NULL, period INTEGER NOT NULL, user TEXT NOT NULL,
                share REAL NOT NULL, isPaid INTEGER NOT NULL DEFAULT 0, UNIQUE (clan, period, user));
            """),
        new("clans: uploads", """
            CREATE TABLE clanUploads (id INTEGER PRIMARY KEY AUTOINCREMENT, user TEXT NOT NULL, sent INTEGER NOT NULL, UNIQUE (user, sent));
            """),
        new("clans: fights", """
            CREATE TABLE clanFights (
                user TEXT NOT NULL, number INTEGER NOT NULL, clan INTEGER NOT NULL, period INTEGER NOT NULL, begins INTEGER NOT NULL,
                isReported INTEGER NOT NULL DEFAULT 0, PRIMARY KEY (user, number)) WITHOUT ROWID;
            INSERT INTO clanFights (user, number, clan, period, begins)
                SELECT fighter, 0, clan, period, max(lockEnds) - 300 FROM clanBosses WHERE fighter != '' GROUP BY fighter;
            """),
    ];
}
