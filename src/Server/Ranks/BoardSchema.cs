namespace Server;

/// <summary>Tables of the scores of all running boards, and of unclaimed rewards of ended ones.</summary>
internal sealed class BoardSchema : ISchema
{
    public SchemaStep[] Steps =>
    [
        // A better score becomes a new row, so the id tells who reached a score first.
        new("boards", """
            CREATE TABLE scores (
                id INTEGER PRIMARY KEY AUTOINCREMENT, board TEXT NOT NULL, period INTEGER NOT NULL, user TEXT NOT NULL,
                count REAL NOT NULL, card BLOB NOT NULL, UNIQUE (board, period, user));
            CREATE INDEX scoresInOrder ON scores (board, period, count DESC, id, user);
            CREATE TABLE settlements (
                board TEXT NOT NULL, user TEXT NOT NULL, period INTEGER NOT NULL, result BLOB NOT NULL,
                PRIMARY KEY (board, user)) WITHOUT ROWID;
            """),

        // Each player's last ended period, which others see until he has a new score.
        new("boards: past scores", """
            CREATE TABLE pastScores (
                board TEXT NOT NULL, user TEXT NOT NULL, period INTEGER NOT NULL, count REAL NOT NULL, card BLOB NOT NULL,
                PRIMARY KEY (board, user)) WITHOUT ROWID;
            """),

        // A reward that was not taken no longer gives way to the next one.
        new("boards: every unpaid reward", """
            ALTER TABLE settlements RENAME TO latestSettlements;
            CREATE TABLE settlements (
                board TEXT NOT NULL, user TEXT NOT NULL, period INTEGER NOT NULL, result BLOB NOT NULL,
                PRIMARY KEY (board, user, period)) WITHOUT ROWID;
            INSERT INTO settlements SELECT board, user, period, result FROM latestSettlements;
            DROP TABLE latestSettlements;
            """),
    ];
}
