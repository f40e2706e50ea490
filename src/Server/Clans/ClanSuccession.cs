using Game.Social;

namespace Server;

/// <summary>Replaces a leader who no longer plays: nobody else can appoint elders, and nobody can expel him.</summary>
internal sealed class ClanSuccession(Profiles profiles, ChatLog chat)
{
    private const int LongestAbsence = 14 * 86400;

    /// <summary>The former leader becomes an elder, and the chat says it as if he had handed over.</summary>
    public void Check(SqliteConnection connection, int clan, int now)
    {
        var members = Clans.MembersOf(connection, clan);
        var leader = members.Find(member => member.Role == UserClanRole.Admin);
        if (leader == null || Plays(leader) || Clans.Heir(members.FindAll(Plays)) is not { } heir)
            return;

        chat.Add(connection, leader, new ChatWords(profiles.Of(connection, heir.User)!.Name, TimMsgObj.MsgIdUpdateRoleToAdmin), now);
        Clans.SetRole(connection, leader.User, UserClanRole.GM);
        Clans.Appoint(connection, heir.User, UserClanRole.Admin, now);

        bool Plays(Member member) => profiles.Of(connection, member.User) is { } player && now - player.LastActivity < LongestAbsence;
    }
}
