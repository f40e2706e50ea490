using System.Net.Http.Headers;
using System.Security.Authentication;
using System.Text;
using Engine;
using Engine.Assets;
using Game.App;
using Game.Net;
using Google.Protobuf;

namespace Server;

/// <summary>The server of another machine, used instead of the <see cref="LocalServer"/>. The profile remembers it.</summary>
public sealed class RemoteServer(ServerAddress address)
{
    /// <summary>The command line's word for playing on the own machine again.</summary>
    public const string None = "local";

    public const string WrongCertificate = "无法确认服务器的身份：它的证书无效。没有发送任何数据。";
    public const string Silent = "连不上服务器，请检查网络和地址后重试。";
    public const string Refused = "这个地址没有提供游戏服务，请向服务器的主人确认。";

    private const string FileName = "server.txt";

    public ServerAddress Address => address;

    /// <returns>Null for a player on his own machine.</returns>
    /// <exception cref="FormatException">The file contains an invalid address.</exception>
    public static RemoteServer? RememberedIn(string profile)
    {
        var file = Path.Join(profile, FileName);
        return File.Exists(file) ? new RemoteServer(ServerAddress.Parse(File.ReadAllText(file).Trim())) : null;
    }

    public static void Forget(string profile) => File.Delete(Path.Join(profile, FileName));

    /// <summary>
    /// Asks the server whether it lets this game in, so that the player learns at once if it can't be used. Only a server that answers is remembered.
    /// </summary>
    public PendingResult<ServerStart> Start()
    {
        var attempt = new PendingResult<ServerStart>();
        MainThread.Await<ServerStart>(Task.Run(Knock)!).WhenDone(outcome =>
        {
            if (outcome is { IsRunning: true })
            {
                HttpConfig.UseServer(address.Url, isRemote: true);
                Remember();
            }

            attempt.Finish(outcome);
        });
        return attempt;
    }

    private void Remember()
    {
        try
        {
            PrivateFiles.Write(Path.Join(Folders.PersistentPath, FileName), Encoding.UTF8.GetBytes(address.Url));
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"the server's address can't be remembered: {trouble.Message}");
        }
    }

    private async Task<ServerStart> Knock()
    {
        using var client = new HttpClient(new SocketsHttpHandler { Proxy = new DirectLoopback() });
        client.Timeout = TimeSpan.FromSeconds(HttpConfig.connectTimeOut);
        try
        {
            var question = new NoticeReq { Baseinfo = new BaseReq { Version = Device.AppVersion } }.ToByteArray();
            using var body = new ByteArrayContent(question) { Headers = { ContentType = new MediaTypeHeaderValue(Gate.Protobuf) } };
            using var answer = await client.PostAsync($"{address}/logic/api/v1/{NoticeHttp.Notice}", body);
            if (answer.Content.Headers.ContentType?.MediaType != Gate.Protobuf)
                return Failure((int)answer.StatusCode >= 500 ? Silent : Refused, $"HTTP {(int)answer.StatusCode}");

            var verdict = NoticeResp.Parser.ParseFrom(await answer.Content.ReadAsByteArrayAsync()).Baseinfo;
            return verdict is { Status: NoticeHttp.Closed, Message: var reason } ? Failure(reason, "it runs another version") : new ServerStart(true);
        }
        catch (Exception trouble) when (trouble is HttpRequestException or OperationCanceledException)
        {
            return Failure(
                trouble.InnerException is AuthenticationException ? WrongCertificate : Silent, trouble.GetBaseException().Message);
        }
    }

    private ServerStart Failure(string sentence, string cause)
    {
        Log.Warning($"{address} can't be used: {cause}");
        return new ServerStart(false, sentence, address.Url);
    }
}
