/*
 * Defines the SQLite tables behind friendships, requests, invitations, ruin matches and messages.
 * A friendship takes two rows, one for each direction; a request is unique for its sender and
 * receiver; a message with status 0 is still open.
 */
namespace Server;

/// <summary>Tables of friendships, requests, and the messages between friends.</summary>
internal sealed class FriendSchema : ISchema
{
    /// <summary>
    /// The second step alters a table of the first, so their order matters. Messages from before it
    /// get sent = 0, which FriendMessageCalls.Send takes as no number to recognise a repeat by.
    /// </summary>
    public SchemaStep[] Steps =>
    [
        new("friends", """
            CREATE TABLE friendships (user TEXT NOT NULL, friend TEXT NOT NULL, PRIMARY KEY (user, friend)) WITHOUT ROWID;
            CREATE TABLE friendRequests (
                id INTEGER PRIMARY KEY AUTOINCREMENT, sender TEXT NOT NULL, receiver TEXT NOT NULL, time INTEGER NOT NULL,
                byLink INTEGER NOT NULL, UNIQUE (sender, receiver));
            CREATE INDEX friendRequestsTo ON friendRequests (receiver);
            CREATE TABLE friendInvitations (guest TEXT PRIMARY KEY, inviter TEXT NOT NULL) WITHOUT ROWID;
            CREATE TABLE friendMatches (user TEXT PRIMARY KEY, stranger TEXT NOT NULL) WITHOUT ROWID;
            CREATE TABLE friendMessages (
                id INTEGER PRIMARY KEY AUTOINCREMENT, sender TEXT NOT NULL, receiver TEXT NOT NULL, time INTEGER NOT NULL,
                type INTEGER NOT NULL, content TEXT NOT NULL, status INTEGER NOT NULL DEFAULT 0);
            CREATE INDEX friendMessagesTo ON friendMessages (receiver);
            CREATE INDEX friendMessagesFrom ON friendMessages (sender);
            """),
        new("friends: sent", "ALTER TABLE friendMessages ADD COLUMN sent INTEGER NOT NULL DEFAULT 0;"),
    ];
}
