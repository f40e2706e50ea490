/*
 * Gives each player one code per invitation event and links him to the player whose code he
 * enters. All calls go through After, which refuses an unknown event, makes sure that the caller
 * has a code, applies the call's change if there is one, and reads the resulting record in the
 * same database write. Names set here are only for the event; Describe falls back to the profile.
 */
using System.Security.Cryptography;
using Game.Net;
using Game.Social;

namespace Server;

/// <summary>Hands out invitation codes and records who enters them. The rewards are in each player's own save.</summary>
internal sealed class InvitationCalls(ServerDatabase database, Profiles profiles) : IServerFeature
{
    private const int UnknownEvent = -1;
    private const int LongestName = 20;

    public void AddTo(CallBook calls)
    {
        calls.AllGet.Add("GetInviteCode", async (call, query, all) => all.InviteCodeData = await After(call, query.InviteCodeKey));
        calls.Add<InviteCodeGetReq, InviteCodeGetResp>(
            "inviteCode/get", async (call, request) => new InviteCodeGetResp { Data = await After(call, request.Key) });
        calls.Add<InviteCodeClaimReq, InviteCodeClaimResp>("inviteCode/claim", async (call, request) => new InviteCodeClaimResp
        {
            Data = await After(call, request.Key, connection => Enter(connection, request.Key, call.User, request.InviteCode)),
        });
        calls.Add<InviteCodeUpdateReq, InviteCodeUpdateResp>("inviteCode/update", async (call, request) =>
        {
            // Cuts by runes, not chars, so that a surrogate pair is never split: 25 emoji become
            // 20, which may be 40 chars. A blank name is stored as empty, which brings back the
            // profile's name.
            var name = AccountRules.IsBlank(request.Name) ? "" : string.Concat(request.Name.EnumerateRunes().Take(LongestName));
            await After(call, request.Key, connection =>
                connection.Run("UPDATE inviteCodes SET name = ?3 WHERE event = ?1 AND user = ?2", request.Key, call.User, name));
            return new InviteCodeUpdateResp();
        });
    }

    private static void Enter(SqliteConnection connection, string key, string user, string code)
    {
        // Codes are unique only within an event, so the event must be part of the search.
        var inviter = connection.Value<string>("SELECT user FROM inviteCodes WHERE event = ?1 AND code = ?2", key, code)
            ?? throw new Refusal(InviteRefusal.UnknownCode);
        if (inviter == user)
            throw new Refusal(InviteRefusal.OwnCode);
        // This must come before both limits: a repeated request has already been counted, and
        // would otherwise be refused as soon as either limit is reached.
        if (Inviters(connection, key, user).Contains(inviter))
            return; // the game hasn't received the answer
        if (Invitees(connection, key, inviter).Count >= CallDataRoot.InviteCodeSetLimit)
            throw new Refusal(InviteRefusal.CodeFull);
        if (Inviters(connection, key, user).Count >= CallDataRoot.InviteCodeGetLimit)
            throw new Refusal(InviteRefusal.SecondCode);

        // The table allows one row per event and invitee, so a limit above 1 for the invitee would
        // also need a change of that constraint.
        connection.Run("INSERT INTO inviteUses (event, inviter, invitee) VALUES (?1, ?2, ?3)", key, inviter, user);
    }

    /// <summary>Creates the code when it is first needed.</summary>
    private static string CodeOf(SqliteConnection connection, string key, string user)
    {
        // A new player takes at least two turns: the first finds nothing and inserts, the second
        // reads the stored code. Only a code read from the table is returned, never the drawn one.
        while (true)
        {
            if (connection.Value<string>("SELECT code FROM inviteCodes WHERE event = ?1 AND user = ?2", key, user) is { } code)
                return code;

            // A code that belongs to another player is ignored, and the next turn draws a new one.
            var drawn = RandomNumberGenerator.GetString("0123456789", CallDataRoot.CodeLength);
            connection.Run("INSERT OR IGNORE INTO inviteCodes (event, user, code) VALUES (?1, ?2, ?3)", key, user, drawn);
        }
    }

    /// <summary>
    /// Ordered by the ascending row id, so those who entered the code first come first.
    /// </summary>
    private static List<string> Invitees(SqliteConnection connection, string key, string user) => connection.Rows(
        "SELECT invitee FROM inviteUses WHERE event = ?1 AND inviter = ?2 ORDER BY id", static row => row.GetString(0), key, user);

    private static List<string> Inviters(SqliteConnection connection, string key, string user) => connection.Rows(
        "SELECT inviter FROM inviteUses WHERE event = ?1 AND invitee = ?2", static row => row.GetString(0), key, user);

    /// <summary>The caller's record after a change.</summary>
    private Task<InviteCodeGetModel> After(Call call, string key, Action<SqliteConnection>? change = null)
    {
        var user = call.User;
        if (CallForm.Of(key) == null)
            throw new Refusal(UnknownEvent);

        // Even a plain query needs a write, since CodeOf may insert a row.
        return database.Write(connection =>
        {
            // Must run before the change: renaming is an UPDATE, which would touch no row if the
            // caller had no code yet.
            var code = CodeOf(connection, key, user);
            change?.Invoke(connection);
            return new InviteCodeGetModel
            {
                InviteCode = code,
                GetUsers = { Inviters(connection, key, user).Select(other => Describe(connection, key, other)) },
                SetUsers = { Invitees(connection, key, user).Select(other => Describe(connection, key, other)) },
            };
        });
    }

    /// <summary>A player without a name for the event is shown with that of his profile.</summary>
    private InviteCodeGetUserModel Describe(SqliteConnection connection, string key, string user)
    {
        // Without a profile, the player is still listed, with stage 0 and an empty name unless he
        // chose one for the event.
        var profile = profiles.Of(connection, user);
        var chosen = connection.Value<string>("SELECT name FROM inviteCodes WHERE event = ?1 AND user = ?2", key, user);
        return new InviteCodeGetUserModel
        {
            UserId = user,
            Name = string.IsNullOrEmpty(chosen) ? profile?.Name ?? "" : chosen,
            MaxStage = profile?.MaxStage ?? 0,
        };
    }
}
