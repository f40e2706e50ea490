/*
 * Creates the table of orders and an index on user and status, the two columns by which a player's
 * open orders are looked up.
 */
namespace Server;

/// <summary>The table of orders.</summary>
internal sealed class PurchaseSchema : ISchema
{
    public SchemaStep[] Steps =>
    [
        new("purchases", """
            CREATE TABLE purchases (
                id INTEGER PRIMARY KEY AUTOINCREMENT, user TEXT NOT NULL, status INTEGER NOT NULL, product TEXT NOT NULL,
                time INTEGER NOT NULL, channel TEXT NOT NULL, extra TEXT NOT NULL);
            CREATE INDEX purchases_of_user ON purchases (user, status);
            """),
    ];
}
