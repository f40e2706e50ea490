namespace Server;

/// <summary>Tables of the operators' mails, and of the receivers of those that are not for everybody.</summary>
internal sealed class MailSchema : ISchema
{
    public SchemaStep[] Steps =>
    [
        new("mail", """
            CREATE TABLE mails (
                id INTEGER PRIMARY KEY, source TEXT UNIQUE, forAll INTEGER NOT NULL, begins INTEGER NOT NULL,
                ends INTEGER NOT NULL, model BLOB NOT NULL);
            CREATE TABLE mailAddressees (user TEXT NOT NULL, mail INTEGER NOT NULL, PRIMARY KEY (user, mail)) WITHOUT ROWID;
            """),
    ];
}
