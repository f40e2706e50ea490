/*
 * Answers the account calls of the game: login, binding, query, unbinding and the question whether
 * a player is blocked. Each kind of login settles how its player is found or created and hands
 * that as a function to SignIn, which runs it in the same database write that begins the session.
 * Only a channel login by a player whose session still holds returns earlier. Bind follows the
 * same pattern: the proof or the password digest comes before the write, and the resulting
 * function runs inside it. Whatever isn't allowed ends in a Refusal.
 */
using System.Security.Cryptography;
using System.Text.Json;
using Game.Net;

namespace Server;

/// <summary>Signing up, signing in, and binding accounts to a saved game.</summary>
internal sealed class AccountCalls(ServerDatabase database, Sessions sessions, SaveStore saves, Ties ties) : IServerFeature
{
    /// <summary>The tables from which the player sees the difference between two saved games.</summary>
    private static readonly string[] Summary = ["player", "resource", "equipment", "chapter", "store"];

    public void AddTo(CallBook calls)
    {
        calls.Add<AccountLoginReq, AccountLoginResp>("account/login", Login);
        calls.Add<AccountBindReq, AccountBindResp>("account/bind", Bind);
        calls.Add<AccountQueryReq, AccountQueryResp>("account/query", Query);
        calls.Add<AccountRemoveBindReq, AccountRemoveBindResp>("account/removeBind", RemoveBind);
        calls.Add<AccountBlockReq, AccountBlockResp>("account/block", Block);
    }

    private AccountBlockResp Block(Call call, AccountBlockReq request)
    {
        Signatures.Check(call.Header, call.Header.DeviceId, call.Header.Os, call.Header.Version, call.Header.Userid);
        // Without a session there is no user to look up, so the answer is false and the database
        // isn't read.
        var blocked = call.Session is { } session
            && database.Read(connection => connection.Value<bool>("SELECT blocked FROM users WHERE id = ?1", session.User));
        // The words are spelled out because bool.ToString() gives "True", and the token would then
        // be made from another text.
        return new AccountBlockResp { IsBlock = blocked, Baseinfo = new BaseResp { Token = Signatures.Of("0", blocked ? "true" : "false") } };
    }

    private async Task<AccountLoginResp> Login(Call call, AccountLoginReq request)
    {
        // A request without data becomes an empty query, so that the check below has fields to
        // work with.
        var query = request.Data ?? new AccountLoginQuery();
        var header = call.Header;
        Signatures.Check(
            header, header.DeviceId, header.Os, header.Version, header.Userid, query.UniqueId, query.ThirdParty, query.OpenId, query.Token);
        // SignIn stores a digest of this id, and Known later takes it as proof. An empty id would
        // stand for many devices at once. Exactly 200 characters are still accepted.
        if (header.DeviceId is "" or { Length: > 200 })
            throw new Refusal(-1, "登录失败，请重试");

        return query.Type switch
        {
            LoginType.Register => await SignIn(call, connection => Create(connection, call, NewId())),
            LoginType.LoginByClr => await SignIn(call, connection => Known(connection, call)),
            LoginType.LoginByUserName => await SignInByPassword(call, query),
            LoginType.RegisterByUserName => await SignUp(call, query),
            LoginType.RegisterByOpenId or LoginType.LoginByOpenId => await SignInByChannel(call, query),
            _ => throw new Refusal(-1, "登录失败，请重试"),
        };
    }

    /// <summary>Signs in a player by his id. The device or his last session has to prove that he is this player.</summary>
    private (string User, bool New) Known(SqliteConnection connection, Call call)
    {
        var id = call.Header.Userid;
        // Wider than what NewId makes, which is 24 lower-case letters and digits, but narrow
        // enough for an id that may be inserted as it came.
        if (id.Length is 0 or > 40 || !id.All(char.IsAsciiLetterOrDigit))
            throw new Refusal(-1, "登录失败，请重试");

        if (connection.Value<string>("SELECT id FROM users WHERE id = ?1", id) == null)
            return Create(connection, call, id); // the database was lost: his own copy of the game goes on under the same id

        // One of two proofs is enough: a session of this same player that isn't marked as
        // replaced, or a device that has signed in to his game before. On a new phone without a
        // session both fail, and he is told that the game belongs to another device.
        var vouched = call.Session is { Replaced: false } session && session.User == id
            || connection.Value<long>("SELECT count(*) FROM devices WHERE user = ?1 AND device = ?2", id, Device(call)) > 0;
        return vouched ? (id, false) : throw new Refusal(AccountRules.IdIsTaken, "该存档属于其他设备");
    }

    private Task<AccountLoginResp> SignInByPassword(Call call, AccountLoginQuery query)
    {
        // Throws if name and password don't fit, so SignIn is only reached with a proven player.
        // The function given to it has nothing left to look up.
        var owner = NamedAccounts.Prove(database, query.UserName, query.UserPwd, call.Now);
        return SignIn(call, _ => (owner, false));
    }

    private Task<AccountLoginResp> SignUp(Call call, AccountLoginQuery query)
    {
        // The digest is computed here, before the write begins. Whether the name is taken only
        // shows inside the write, when giveName runs.
        var giveName = NamedAccounts.Prepare(query.UserName, query.UserPwd);
        return SignIn(call, connection =>
        {
            // The row has to exist before giveName, which updates it by id. A name that is taken
            // throws after this insert, so the method relies on the write being undone as a whole.
            var created = Create(connection, call, NewId());
            giveName(connection, created.User);
            return created;
        });
    }

    private async Task<AccountLoginResp> SignInByChannel(Call call, AccountLoginQuery query)
    {
        // Null means that no game is bound to this account yet.
        var owner = ties.Prove(query.ThirdParty, query.OpenId, query.Token, call.Now);
        // This answer carries only the id: no new token, no document, no counted login, and
        // lastLogin stays as it was.
        if (query.Type == LoginType.LoginByOpenId && call.Session is { Replaced: false } session && session.User == owner)
            return new AccountLoginResp { Data = new AccountLoginModel { UserId = owner } }; // he keeps his session

        return await SignIn(call, connection =>
        {
            // Also reached when he asks to register: an account that already has a game leads into
            // that game instead of getting a second one.
            if (owner != null)
            {
                ties.CountLogin(connection, query.ThirdParty, query.OpenId, call.Now);
                return (owner, false);
            }

            if (query.Type == LoginType.LoginByOpenId)
                throw new Refusal(-1, "该账号尚未绑定存档");

            // Only a registration without an owner gets here. The player comes first, since the
            // tie needs his id.
            var created = Create(connection, call, NewId());
            Ties.Tie(connection, query.ThirdParty, query.OpenId, created.User);
            return created;
        });
    }

    private async Task<AccountLoginResp> SignIn(Call call, Func<SqliteConnection, (string User, bool New)> find)
    {
        var answer = await database.Write(connection =>
        {
            // Runs inside the write, so a player created by find and his session are stored
            // together. If find refuses, nothing below is reached.
            var (user, isNew) = find(connection);
            // From now on this device vouches for the player in Known. A pair that is already
            // there is left alone.
            connection.Run("INSERT OR IGNORE INTO devices (user, device) VALUES (?1, ?2)", user, Device(call));
            var model = new AccountLoginModel
            {
                UserId = user,
                UserToken = sessions.Begin(connection, user),
                Json = Document(connection, user),
                Version = call.Header.Version,
                Register = isNew,
            };
            // Must stay behind the call of Document, which reads this column; otherwise the game
            // would be told the time of the present login. A new player gets 0, the default of the
            // table.
            connection.Run("UPDATE users SET lastLogin = ?2 WHERE id = ?1", user, call.Seconds);
            return model;
        });
        // Waits for the write, so a refused login doesn't touch what is held for the player.
        sessions.Forget(answer.UserId);
        return new AccountLoginResp { Data = answer };
    }

    private static (string User, bool New) Create(SqliteConnection connection, Call call, string id)
    {
        int number;
        // The upper bound is exclusive, so the number has nine digits, from 100000000 to
        // 999999999. It is drawn again while another player has it, because the column is unique.
        do
            number = RandomNumberGenerator.GetInt32(100_000_000, 1_000_000_000);
        while (connection.Value<long>("SELECT count(*) FROM users WHERE number = ?1", number) > 0);
        connection.Run("INSERT INTO users (id, number, created) VALUES (?1, ?2, ?3)", id, number, call.Seconds);
        return (id, true);
    }

    /// <summary>The account as the game gets it. The login time is that of the previous login.</summary>
    private static string Document(SqliteConnection connection, string user)
    {
        // Taking the first row requires that the player exists. SignIn ensures it by calling find
        // before, on the same connection.
        var (last, created, number) = connection.Rows(
            "SELECT lastLogin, created, number FROM users WHERE id = ?1", row =>
                (row.GetInt64(0), row.GetInt64(1), row.GetInt64(2)), user)[0];
        return JsonSerializer.Serialize(new Dictionary<string, object>
        {
            ["lastLoginTime"] = last, ["registerTime"] = created, ["orderId"] = number, ["version"] = "", ["tecentYunUserSig"] = "",
            ["binds"] = Ties.Of(connection, user),
        });
    }

    /// <summary>
    /// Chooses a function before the write and runs it inside. A name that isn't his yet, sent
    /// without Force, is prepared as a new account; everything else has to be proven. When he binds
    /// "anna" for the first time, Prepare is used; when he sends the same again, the name is his,
    /// and Proven accepts it because the owner is himself.
    /// </summary>
    private Task<AccountBindResp> Bind(Call call, AccountBindReq request)
    {
        var user = call.User;
        var query = request.Data ?? new AccountBindQuery();
        // An account with a name is created when it is first bound. If the answer is lost, he binds it again.
        var tie = query is { ThirdParty: AccountBindType.Name, Force: false } && !database.Read(connection => IsOwn(connection, user, query.OpenId))
            ? NamedAccounts.Prepare(query.OpenId, query.Token)
            : Proven(call, query);
        return database.Write(connection =>
        {
            tie(connection, user);
            // Read after the tie is made, so the answer includes it.
            var binds = new Dictionary<string, object> { ["binds"] = Ties.Of(connection, user) };
            return new AccountBindResp { Data = new AccountBindModel { Json = JsonSerializer.Serialize(binds) } };
        });
    }

    /// <summary>
    /// False for a free name as well as for somebody else's. Give tells these apart and refuses the
    /// second.
    /// </summary>
    private static bool IsOwn(SqliteConnection connection, string user, string name) => NamedAccounts.Owner(connection, name) == user;

    /// <returns>Binds the account to a player. It is only taken away from the game that the player was shown.</returns>
    private Action<SqliteConnection, string> Proven(Call call, AccountBindQuery query)
    {
        // Proven before the write; the function below then checks that the owner is still the
        // same.
        var owner = ties.Prove(query.ThirdParty, query.OpenId, query.Token, call.Now);
        return (connection, user) =>
        {
            // Free are an account without a game, one that is already his, and one that he takes
            // by Force while naming its present owner.
            var isFree = owner == null || owner == user || (query.Force && owner == query.ForceUserId);
            // If he was shown game A and confirms it, but the account has moved to game C since
            // the proof, the second lookup gives C and he is refused instead of taking C's
            // account.
            if (!isFree || Ties.Owner(connection, query.ThirdParty, query.OpenId) != owner)
                throw new Refusal(AccountRules.OtherSaveChanged);

            Ties.Tie(connection, query.ThirdParty, query.OpenId, user);
        };
    }

    private AccountQueryResp Query(Call call, AccountQueryReq request)
    {
        call.CheckPlayer();
        var query = request.Data ?? new AccountQueryQuery();
        // An account that leads to no game is answered with an empty model and not refused.
        if (ties.Prove(query.ThirdParty, query.OpenId, query.Token, call.Now) is not { } owner)
            return new AccountQueryResp { Data = new AccountQueryModel() };

        return database.Read(connection =>
        {
            // The login count is only read here; SignInByChannel is where it grows.
            var account = new Dictionary<string, object>
            {
                ["userId"] = owner,
                ["lastLoginTime"] = connection.Value<long>("SELECT lastLogin FROM users WHERE id = ?1", owner),
                ["firstQueryTime"] = 0, // nobody trades in games that lie on his own machine, so none is ever locked
                ["payCount"] = 0,
                ["loginCountByOpenId"] = ties.LoginsToday(connection, query.ThirdParty, query.OpenId, call.Now),
            };
            // The id in this answer is what Proven later compares with ForceUserId.
            return new AccountQueryResp
            {
                Data = new AccountQueryModel
                {
                    UserId = owner,
                    AccountJson = JsonSerializer.Serialize(account),
                    UserJson = saves.Excerpt(connection, owner, Summary),
                },
            };
        });
    }

    private Task<AccountRemoveBindResp> RemoveBind(Call call, AccountRemoveBindReq request)
    {
        // Taken from the call and not from the request, so the request says only which account to
        // untie.
        var user = call.User;
        var query = request.Data ?? new AccountRemoveBindQuery();
        return database.Write(connection =>
        {
            Ties.Untie(connection, query.ThirdParty, query.OpenId, user);
            return new AccountRemoveBindResp();
        });
    }

    /// <summary>
    /// SignIn stores this digest and Known looks it up. Both must use the same one, or no device
    /// would be recognized again.
    /// </summary>
    private static byte[] Device(Call call) => Sessions.Digest(call.Header.DeviceId);

    /// <summary>
    /// 36 characters in 24 places make about 124 bits, so no search for a duplicate is made; the
    /// primary key would refuse one. The result passes the check in Known.
    /// </summary>
    private static string NewId() => RandomNumberGenerator.GetString("abcdefghijklmnopqrstuvwxyz0123456789", 24);
}
