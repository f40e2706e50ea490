using Game.Net;

namespace Server;

/// <summary>Accounts with a name and a password. Each leads to one saved game, and a game has at most one.</summary>
internal static class NamedAccounts
{
    public static string? Of(SqliteConnection connection, string user) =>
        connection.Value<string>("SELECT name FROM users WHERE id = ?1", user);

    public static string? Owner(SqliteConnection connection, string name) =>
        connection.Value<string>("SELECT id FROM users WHERE name = ?1", name);

    /// <summary>Computes the digest for a new account beforehand, since that is slow and must not block the database.</summary>
    /// <returns>Gives the account to a player.</returns>
    public static Action<SqliteConnection, string> Prepare(string name, string password)
    {
        CheckLengths(AccountRules.IsBlank(name) ? "" : name, password);
        var (digest, salt) = Passwords.Keep(password);
        return (connection, user) => Give(connection, user, name, digest, salt);
    }

    /// <summary>Binds the account to another game, with the same password.</summary>
    public static void Move(SqliteConnection connection, string from, string to)
    {
        var (name, digest, salt) = connection.Rows(
            "SELECT name, password, salt FROM users WHERE id = ?1",
            row => (row.GetString(0), row.GetFieldValue<byte[]>(1), row.GetFieldValue<byte[]>(2)), from)[0];
        Remove(connection, from, name);
        Give(connection, to, name, digest, salt);
    }

    public static void Remove(SqliteConnection connection, string user, string name) =>
        connection.Run("UPDATE users SET name = NULL, password = NULL, salt = NULL WHERE id = ?1 AND name = ?2", user, name);

    /// <summary>The player of the account. An unknown name gets the same message as a wrong password.</summary>
    public static string Prove(ServerDatabase database, string name, string password, DateTimeOffset now)
    {
        CheckLengths(name, password);
        if (!Passwords.TakeTry(name, now))
            throw new Refusal(-1, "尝试次数过多，请稍后再试");

        var found = database.Read(connection => connection.Rows(
            "SELECT id, password, salt FROM users WHERE name = ?1",
            row => (Id: row.GetString(0), Password: row.GetFieldValue<byte[]>(1), Salt: row.GetFieldValue<byte[]>(2)), name).FirstOrDefault());
        if (!Passwords.Fits(password, found.Password, found.Salt))
            throw new Refusal(-1, "用户名或密码错误");

        Passwords.ForgetTries(name);
        return found.Id;
    }

    private static void Give(SqliteConnection connection, string user, string name, byte[] digest, byte[] salt)
    {
        if (Owner(connection, name) != null)
            throw new Refusal(-1, "用户名已存在");

        if (Of(connection, user) != null)
            throw new Refusal(-1, "账号已绑定");

        connection.Run("UPDATE users SET name = ?2, password = ?3, salt = ?4 WHERE id = ?1", user, name, digest, salt);
    }

    private static void CheckLengths(string name, string password)
    {
        if (name == "" || password == "" || AccountRules.IsTooLong(name) || AccountRules.IsTooLong(password))
            throw new Refusal(-1, "用户名或密码错误");
    }
}
