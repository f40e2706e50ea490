/*
 * Lays out the storage of races in one schema step: raceGroups has a row for each group, and
 * racers a row for each player, whose race column is indexed so that a group's players are found
 * quickly.
 */
namespace Server;

/// <summary>The table of race groups. Robots are computed, not stored.</summary>
internal sealed class RaceSchema : ISchema
{
    /// <summary>
    /// The primary key of racers allows a player one group per event and period, so a second plain
    /// INSERT for him fails.
    /// </summary>
    public SchemaStep[] Steps =>
    [
        new("races", """
            CREATE TABLE raceGroups (
                id INTEGER PRIMARY KEY AUTOINCREMENT, event INTEGER NOT NULL, period INTEGER NOT NULL, stage INTEGER NOT NULL,
                robot INTEGER NOT NULL, begins INTEGER NOT NULL, ends INTEGER NOT NULL);
            CREATE INDEX raceGroupsOfRun ON raceGroups (event, period, stage);
            CREATE TABLE racers (
                event INTEGER NOT NULL, period INTEGER NOT NULL, user TEXT NOT NULL, race INTEGER NOT NULL,
                score INTEGER NOT NULL, time INTEGER NOT NULL, PRIMARY KEY (event, period, user)) WITHOUT ROWID;
            CREATE INDEX racersOfGroup ON racers (race);
            """),
    ];
}
