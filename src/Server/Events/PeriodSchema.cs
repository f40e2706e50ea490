/*
 * Keeps one row per schedule name, which Periods replaces when the run changes and EventOrders
 * ends early by setting ends to begins.
 */
namespace Server;

/// <summary>The table of the schedules' current periods.</summary>
internal sealed class PeriodSchema : ISchema
{
    public SchemaStep[] Steps =>
    [
        new("periods", """
            CREATE TABLE periods (
                schedule TEXT PRIMARY KEY, number INTEGER NOT NULL, begins INTEGER NOT NULL, ends INTEGER NOT NULL) WITHOUT ROWID;
            """) { Numbered = 1 },
        new("periods: latest", "ALTER TABLE periods ADD COLUMN latest INTEGER NOT NULL DEFAULT 0;"),
    ];
}
