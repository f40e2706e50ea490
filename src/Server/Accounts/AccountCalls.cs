using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Messages;
using Microsoft.Data.Sqlite;
using Server.Calls;
using Server.Saves;
using Server.Storage;

namespace Server.Accounts;

/// <summary>Who a player is: signing up, signing in, and the outside accounts that his game is tied to.</summary>
internal sealed class AccountCalls(ServerDatabase database, Sessions sessions, SaveStore saves)
{
    private const int Guest = 0, Stored = 1, ByPassword = 2, SignUpByPassword = 3, SignUpByChannel = 4, ByChannel = 5;
    private const int OtherSaveChanged = -1028;

    public void AddTo(CallBook calls)
    {
        calls.Add<AccountLoginReq, AccountLoginResp>("account/login", Login);
        calls.Add<AccountBindReq, AccountBindResp>("account/bind", Bind);
        calls.Add<AccountQueryReq, AccountQueryResp>("account/query", Query);
        calls.Add<AccountRemoveBindReq, AccountRemoveBindResp>("account/removeBind", RemoveBind);
        calls.Add<AccountBlockReq, AccountBlockResp>("account/block", Block);
    }

    private static AccountBlockResp Block(Call call, AccountBlockReq request)
    {
        Signatures.Check(call.Header, call.Header.DeviceId, call.Header.Os, call.Header.Version, call.Header.Userid);
        return new AccountBlockResp { Baseinfo = new BaseResp { Token = Signatures.Of("0", "false") } };
    }

    private async Task<AccountLoginResp> Login(Call call, AccountLoginReq request)
    {
        var query = request.Data ?? new AccountLoginQuery();
        var header = call.Header;
        Signatures.Check(header, header.DeviceId, header.Os, header.Version, header.Userid, query.UniqueId, query.ThirdParty, query.OpenId, query.Token);
        if (header.DeviceId is "" or { Length: > 200 })
            throw new Refusal(-1, "登录失败，请重试");

        return query.Type switch
        {
            Guest => await SignIn(call, connection => Create(connection, call, NewId())),
            Stored => await SignIn(call, connection => Known(connection, call)),
            ByPassword => await SignInByPassword(call, query),
            SignUpByPassword => await SignUp(call, query),
            // The channels of this build prove nothing: anybody could name anybody's account.
            SignUpByChannel or ByChannel => throw new Refusal(-1, "暂不支持该登录方式"),
            _ => throw new Refusal(-1, "登录失败，请重试"),
        };
    }

    /// <summary>The player of this device, named only by his id: the device or his last session has to vouch for him.</summary>
    private (string User, bool New) Known(SqliteConnection connection, Call call)
    {
        var id = call.Header.Userid;
        if (id.Length is 0 or > 40 || !id.All(char.IsAsciiLetterOrDigit))
            throw new Refusal(-1, "登录失败，请重试");

        if (connection.Value<string>("SELECT id FROM users WHERE id = ?1", id) == null)
            return Create(connection, call, id); // the database was lost: his own copy of the game goes on under the same id

        var vouched = call.Session is { Replaced: false } session && session.User == id
            || connection.Value<long>("SELECT count(*) FROM devices WHERE user = ?1 AND device = ?2", id, Device(call)) > 0;
        return vouched ? (id, false) : throw new Refusal(-1, "该存档属于其他设备");
    }

    private async Task<AccountLoginResp> SignInByPassword(Call call, AccountLoginQuery query)
    {
        CheckNameAndPassword(query);
        if (!Passwords.MayTry(query.UserName, call.Now))
            throw new Refusal(-1, "尝试次数过多，请稍后再试");

        var found = database.Read(connection => connection.Rows(
            "SELECT id, password, salt FROM users WHERE name = ?1",
            row => (Id: row.GetString(0), Password: row.GetFieldValue<byte[]>(1), Salt: row.GetFieldValue<byte[]>(2)), query.UserName).FirstOrDefault());
        var right = Passwords.Fits(query.UserPwd, found.Password, found.Salt);
        Passwords.NoteTry(query.UserName, right, call.Now);
        return right ? await SignIn(call, _ => (found.Id, false)) : throw new Refusal(-1, "用户名或密码错误");
    }

    private async Task<AccountLoginResp> SignUp(Call call, AccountLoginQuery query)
    {
        CheckNameAndPassword(query);
        var (digest, salt) = Passwords.Keep(query.UserPwd);
        return await SignIn(call, connection =>
        {
            if (connection.Value<string>("SELECT id FROM users WHERE name = ?1", query.UserName) != null)
                throw new Refusal(-1, "用户名已存在");

            var created = Create(connection, call, NewId());
            connection.Run("UPDATE users SET name = ?2, password = ?3, salt = ?4 WHERE id = ?1", created.User, query.UserName, digest, salt);
            return created;
        });
    }

    private static void CheckNameAndPassword(AccountLoginQuery query)
    {
        if (Encoding.UTF8.GetByteCount(query.UserName) is 0 or > 20 || Encoding.UTF8.GetByteCount(query.UserPwd) is 0 or > 20)
            throw new Refusal(-1, "用户名或密码错误");
    }

    private async Task<AccountLoginResp> SignIn(Call call, Func<SqliteConnection, (string User, bool New)> find)
    {
        var answer = await database.Write(connection =>
        {
            var (user, isNew) = find(connection);
            connection.Run("INSERT OR IGNORE INTO devices (user, device) VALUES (?1, ?2)", user, Device(call));
            var model = new AccountLoginModel
            {
                UserId = user, UserToken = sessions.Begin(connection, user), Json = Document(connection, user), Version = call.Header.Version, Register = isNew,
            };
            connection.Run("UPDATE users SET lastLogin = ?2 WHERE id = ?1", user, call.Seconds);
            return model;
        });
        sessions.Forget(answer.UserId);
        return new AccountLoginResp { Data = answer };
    }

    private static (string User, bool New) Create(SqliteConnection connection, Call call, string id)
    {
        int number;
        do
            number = RandomNumberGenerator.GetInt32(100_000_000, 1_000_000_000);
        while (connection.Value<long>("SELECT count(*) FROM users WHERE number = ?1", number) > 0);
        connection.Run("INSERT INTO users (id, number, created) VALUES (?1, ?2, ?3)", id, number, call.Seconds);
        return (id, true);
    }

    /// <summary>What the game knows of the account. Its login time is that of the last time, before this one.</summary>
    private static string Document(SqliteConnection connection, string user)
    {
        var (last, created, number) = connection.Rows(
            "SELECT lastLogin, created, number FROM users WHERE id = ?1", row => (row.GetInt64(0), row.GetInt64(1), row.GetInt64(2)), user)[0];
        return JsonSerializer.Serialize(new Dictionary<string, object>
        {
            ["lastLoginTime"] = last, ["registerTime"] = created, ["orderId"] = number, ["version"] = "", ["tecentYunUserSig"] = "",
            ["binds"] = Ties(connection, user),
        });
    }

    private static List<Dictionary<string, object>> Ties(SqliteConnection connection, string user) => connection.Rows(
        "SELECT channel, account FROM ties WHERE user = ?1",
        row => new Dictionary<string, object>
        {
            ["aId"] = row.GetString(1), ["type"] = row.GetString(0), ["name"] = "", ["subType"] = "", ["realName"] = "", ["adult"] = false,
        },
        user);

    private Task<AccountBindResp> Bind(Call call, AccountBindReq request)
    {
        var user = call.User;
        var query = request.Data ?? new AccountBindQuery();
        CheckChannel(query.ThirdParty, query.OpenId, query.Token);
        return database.Write(connection =>
        {
            var owner = connection.Value<string>("SELECT user FROM ties WHERE channel = ?1 AND account = ?2", query.ThirdParty, query.OpenId);
            if (owner != null && owner != user && !(query.Force && owner == query.ForceUserId))
                throw new Refusal(OtherSaveChanged);

            connection.Run("INSERT OR REPLACE INTO ties (channel, account, user) VALUES (?1, ?2, ?3)", query.ThirdParty, query.OpenId, user);
            var binds = new Dictionary<string, object> { ["binds"] = Ties(connection, user) };
            return new AccountBindResp { Data = new AccountBindModel { Json = JsonSerializer.Serialize(binds) } };
        });
    }

    private AccountQueryResp Query(Call call, AccountQueryReq request)
    {
        _ = call.User;
        var query = request.Data ?? new AccountQueryQuery();
        CheckChannel(query.ThirdParty, query.OpenId, query.Token);
        return database.Read(connection =>
        {
            var owner = connection.Value<string>("SELECT user FROM ties WHERE channel = ?1 AND account = ?2", query.ThirdParty, query.OpenId);
            return new AccountQueryResp
            {
                Data = owner == null
                    ? new AccountQueryModel()
                    : new AccountQueryModel { UserId = owner, AccountJson = Document(connection, owner), UserJson = saves.Document(connection, owner) ?? "" },
            };
        });
    }

    private Task<AccountRemoveBindResp> RemoveBind(Call call, AccountRemoveBindReq request)
    {
        var user = call.User;
        var query = request.Data ?? new AccountRemoveBindQuery();
        return database.Write(connection =>
        {
            connection.Run("DELETE FROM ties WHERE channel = ?1 AND account = ?2 AND user = ?3", query.ThirdParty, query.OpenId, user);
            return new AccountRemoveBindResp();
        });
    }

    /// <summary>Whoever names an outside account has to prove that it is his. No channel of this build can.</summary>
    private static void CheckChannel(string channel, string account, string token)
    {
        if (channel == "" || account == "" || !SignInProofs.Accept(channel, account, token))
            throw new Refusal(-1, "暂不支持该登录方式");
    }

    private static byte[] Device(Call call) => Sessions.Digest(call.Header.DeviceId);

    private static string NewId() => RandomNumberGenerator.GetString("abcdefghijklmnopqrstuvwxyz0123456789", 24);
}
