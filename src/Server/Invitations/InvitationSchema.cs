namespace Server;

/// <summary>Tables of each player's codes for invitation events, and of those who have entered them.</summary>
internal sealed class InvitationSchema : ISchema
{
    public SchemaStep[] Steps =>
    [
        new("invitations", """
            CREATE TABLE inviteCodes (
                event TEXT NOT NULL, user TEXT NOT NULL, code TEXT NOT NULL, name TEXT NOT NULL DEFAULT '',
                PRIMARY KEY (event, user), UNIQUE (event, code));
            CREATE TABLE inviteUses (
                id INTEGER PRIMARY KEY AUTOINCREMENT, event TEXT NOT NULL, inviter TEXT NOT NULL, invitee TEXT NOT NULL,
                UNIQUE (event, invitee));
            CREATE INDEX inviteUsesByInviter ON inviteUses (event, inviter);
            """),
    ];
}
