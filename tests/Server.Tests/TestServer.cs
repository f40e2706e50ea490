/*
 * Runs a GameServer on a temporary folder for one test and talks to it over HTTP. Start creates
 * both, NewPlayer hands out clients for the running address, Restart replaces the server over the
 * same folder, and DisposeAsync stops it before deleting the folder. A Player starts without an
 * identity; Login stores the id and token of a successful answer, and Header and Post put them on
 * later requests. So log in before saving, loading or binding. Typed calls pass through Call,
 * which sends through Post and parses the protobuf answer.
 */
using System.IO.Compression;
using System.Net.Http.Headers;
using System.Text;
using Google.Protobuf;
using Messages;

namespace Server.Tests;

/// <summary>A server with a database of its own, and players who communicate with it as the game does.</summary>
public sealed class TestServer : IAsyncDisposable
{
    public static readonly GameTables Tables = new(
        new HashSet<string> { "chapter", "player", "resource" },
        new Dictionary<int, OpenSchedule> { [1] = new("day", []), [2] = new("week", []), [3] = OpenSchedule.Fortnights });

    /// <summary>
    /// Kept, like the tables, so that Restart can hand the same ones to the next server. The mode
    /// isn't kept and holds for the first run only.
    /// </summary>
    private TimeProvider? clock;
    private GameTables tables = Tables;

    public string Folder { get; } = Directory.CreateTempSubdirectory("server-test-").FullName;

    /// <summary>
    /// Null until Start has set it. Restart puts a new server here, so read it afresh instead of
    /// holding on to it.
    /// </summary>
    public GameServer Running { get; private set; } = null!;

    public static async Task<TestServer> Start(TimeProvider? clock = null, GameTables? tables = null, ServerMode? mode = null)
    {
        var server = new TestServer { clock = clock, tables = tables ?? Tables };
        // Port 0 lets the system choose a free port, so that servers can run side by side.
        server.Running = await GameServer.Start(server.Folder, 0, tables ?? Tables, clock, mode);
        return server;
    }

    /// <summary>Waits for calls, for a test that plays the game and must stay on its thread.</summary>
    public static T Wait<T>(Func<Task<T>> calls) => Task.Run(calls).GetAwaiter().GetResult();

    /// <inheritdoc cref="Wait{T}"/>
    public static void Wait(Func<Task> calls) => Task.Run(calls).GetAwaiter().GetResult();

    public void RestartAndWait() => Wait(() => Restart());

    public async Task Restart(Action? meanwhile = null)
    {
        // The next server takes the same port, because a Player copied the address when it was
        // made.
        var port = Running.Port;
        await Running.DisposeAsync();
        // Runs while no server is up, so it may change what lies in the folder.
        meanwhile?.Invoke();
        Running = await GameServer.Start(Folder, port, tables, clock);
    }

    public Player NewPlayer(string device = "device-1") => new(Running.Address, device);

    /// <summary>A new player on a device of his own, who has logged in.</summary>
    public Player LoggedInPlayer()
    {
        var player = NewPlayer($"device-of-{Guid.NewGuid()}");
        Wait(() => player.Login(0));
        return player;
    }

    public async ValueTask DisposeAsync()
    {
        await Running.DisposeAsync();
        Directory.Delete(Folder, recursive: true);
    }
}

public sealed class Player(string address, string device)
{
    /// <summary>
    /// Shared by the players, which is why Post puts the token on the message and not on the
    /// client.
    /// </summary>
    private static readonly HttpClient Http = new() { Timeout = TimeSpan.FromMinutes(2) };

    public string Id { get; set; } = "";

    public string Token { get; set; } = "";

    public string Address { get; set; } = address;

    /// <summary>Of his game.</summary>
    public string Version { get; set; } = "1.0.0";

    /// <summary>
    /// Built anew at each reading, so Login can sign its own copy; keep it in a variable before
    /// setting anything on it.
    /// </summary>
    public BaseReq Header => new() { Appid = 10001, DeviceId = device, Os = "android", Version = Version, Userid = Id, BundleId = "game" };

    public Task<AccountLoginResp> Login(int type, string name = "", string password = "") =>
        Login(new AccountLoginQuery { Type = type, UniqueId = device, UserName = name, UserPwd = password });

    /// <summary>Fetches the game that belongs to an account.</summary>
    public Task<AccountLoginResp> LoginThrough(string channel, string account, string proof) =>
        Login(new AccountLoginQuery { Type = 5, ThirdParty = channel, OpenId = account, Token = proof });

    public async Task<AccountLoginResp> Login(AccountLoginQuery query)
    {
        var header = Header;
        header.Token = Signature.Of(
            Settings.Text("requestKey"), header.DeviceId, header.Os, header.Version, header.Userid, query.UniqueId, query.ThirdParty, query.OpenId, query.Token);
        var answer = await Call(
            "logic/api/v1/account/login", new AccountLoginReq { Baseinfo = header, Data = query }, AccountLoginResp.Parser);
        // A refusal, with no data or an empty token, leaves the earlier identity in place.
        if (answer.Data is { UserToken: not "" })
            (Id, Token) = (answer.Data.UserId, answer.Data.UserToken);
        return answer;
    }

    /// <param name="takeFrom">The player whose game belongs to the account so far.</param>
    /// <returns>The answer's status.</returns>
    public async Task<int> Bind(string channel, string account, string proof, string? takeFrom = null)
    {
        var query = new AccountBindQuery { ThirdParty = channel, OpenId = account, Token = proof, Force = takeFrom != null, ForceUserId = takeFrom ?? "" };
        return (await Call("logic/api/v1/account/bind", new AccountBindReq { Baseinfo = Header, Data = query }, AccountBindResp.Parser))
            .Baseinfo.Status;
    }

    public Task<PackUpdateResp> Save(string table, string json, double time = 100) => SavePacked(table, Pack(json), time);

    public Task<PackUpdateResp> SavePacked(string table, byte[] packed, double time = 100)
    {
        // The key comes from the id, passed letter by letter: "ab" as "a" and "b". The data is
        // gzipped first, then turned into Base64, then encrypted.
        var key = Signature.Of(Settings.Text("playerKeySource"), Id.Select(letter => letter.ToString()));
        var query = new PackQuery { Timestamp = time, Datas = { ["gzip"] = "true", [table] = XXTEA.Encrypt(Convert.ToBase64String(packed), key) } };
        return Call("logic/api/v1/pack/update", new PackUpdateReq { Baseinfo = Header, Data = query }, PackUpdateResp.Parser);
    }

    /// <summary>The saved game as JSON, or the status number of a refusal.</summary>
    public async Task<string> Load()
    {
        var answer = await Call("logic/api/v1/user/get", new UserGetReq { Baseinfo = Header }, UserGetResp.Parser);
        if (answer.Baseinfo.Status != 0)
            return answer.Baseinfo.Status.ToString();

        // Despite its name, the field holds Base64 of gzipped text.
        using var gzip = new GZipStream(new MemoryStream(Convert.FromBase64String(answer.Data.Json)), CompressionMode.Decompress);
        return await new StreamReader(gzip).ReadToEndAsync();
    }

    public async Task<T> Call<T>(string path, IMessage request, MessageParser<T> parser) where T : IMessage<T>
    {
        using var answer = await Post(path, request.ToByteArray());
        // Throws on an HTTP error only; a refusal in the answer's own status reaches the caller.
        answer.EnsureSuccessStatusCode();
        return parser.ParseFrom(await answer.Content.ReadAsByteArrayAsync());
    }

    public Task<HttpResponseMessage> Post(string path, byte[] body)
    {
        var message = new HttpRequestMessage(HttpMethod.Post, $"{Address}/{path}") { Content = new ByteArrayContent(body) };
        message.Content.Headers.ContentType = new MediaTypeHeaderValue("application/x-protobuf");
        if (Token != "")
            message.Headers.Authorization = new AuthenticationHeaderValue("Bearer", Token);
        return Http.SendAsync(message);
    }

    public static byte[] Pack(string json)
    {
        using var packed = new MemoryStream();
        // Must be closed before the bytes are taken, since gzip writes its last block and trailer
        // on closing. ToArray still works on the closed MemoryStream.
        using (var gzip = new GZipStream(packed, CompressionLevel.Fastest))
            gzip.Write(Encoding.UTF8.GetBytes(json));
        return packed.ToArray();
    }
}
