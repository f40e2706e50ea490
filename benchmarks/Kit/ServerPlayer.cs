/*
 * Builds and sends the requests of one simulated player. Login has to come first: it stores the id
 * and token that later requests carry, and the id also goes into the signatures and the key of an
 * upload. LoginRequest, Upload and Score only build messages, so a caller can prepare them apart
 * from the sending. Everything leaves through Post; Send and Chat also check the status inside the
 * answer, while SendBare checks only the HTTP status.
 */
using System.IO.Compression;
using System.Net.Http.Headers;
using System.Security.Cryptography;
using Game.Core;
using Game.Data;
using Game.Net;
using Google.Protobuf;
using Messages;
using Server;

namespace Benchmarks;

/// <summary>One client of the game server, and of the bare endpoint that it is measured against.</summary>
internal sealed class ServerPlayer(HttpClient http, string server, string bare, string device)
{
    private string id = "";
    private string token = "";

    public string Id => id;

    /// <summary>
    /// Makes a new object at each read, so a method that adds a token must hold on to one copy in a
    /// local.
    /// </summary>
    private BaseReq Header => new() { DeviceId = device, Os = "android", Version = "1", Userid = id };

    public byte[] LoginRequest()
    {
        var header = Header;
        header.Token = Signature.Of(Settings.Text("requestKey"), device, "android", "1", id, device, "", "", "");
        // Type is 0 until the first Login has stored an id, and 1 from then on.
        return new AccountLoginReq { Baseinfo = header, Data = new AccountLoginQuery { Type = id == "" ? 0 : 1, UniqueId = device } }.ToByteArray();
    }

    public async Task Login()
    {
        var answer = AccountLoginResp.Parser.ParseFrom(await Send("account/login", LoginRequest()));
        (id, token) = (answer.Data.UserId, answer.Data.UserToken);
    }

    /// <summary>
    /// Needs the id from Login for its key. The size is that of the text before packing: 1000 gives
    /// 500 random bytes, written as 1000 hexadecimal digits. Random digits keep gzip from shrinking
    /// the body to almost nothing.
    /// </summary>
    public byte[] Upload(int size)
    {
        var key = Signature.Of(Settings.Text("playerKeySource"), id.Select(letter => letter.ToString()));
        var text = $$"""{"a":"{{Convert.ToHexString(RandomNumberGenerator.GetBytes(size / 2))}}"}""";
        using var packed = new MemoryStream();
        // The inner block closes the gzip stream before packed is read; without that the end of
        // the compressed data would be missing.
        using (var gzip = new GZipStream(packed, CompressionLevel.Fastest))
            gzip.Write(System.Text.Encoding.UTF8.GetBytes(text));
        var query = new PackQuery { Timestamp = 1, Datas = { ["chapter"] = XXTEA.Encrypt(Convert.ToBase64String(packed.ToArray()), key) } };
        return new PackUpdateReq { Baseinfo = new BaseReq(), Data = query }.ToByteArray();
    }

    /// <summary>A score for the board of stages, with a loadout of the usual size.</summary>
    public RankSetReq Score(double stage)
    {
        var header = Header;
        var upload = new RankSetReq { Baseinfo = header, Datas = { [1] = new() { Type = 1, Count = stage, Period = -1, Text = new('x', 3000) } } };
        // The digest is taken from the finished upload while its token is still unset. The header
        // is the same object that the upload holds, so the token set here is sent with it.
        header.Token = Signature.Of(Settings.Text("requestKey"), device, "android", "1", id, RankSetHttpRequest.Digest(upload));
        return upload;
    }

    public Task<byte[]> Send(string path, IMessage request) => Send(path, request.ToByteArray());

    public Task<byte[]> Chat(string path, int clan, string payload = "", long line = 0) =>
        Send(path, new ChatReq { Group = $"{clan}_dev_chartRoom", Text = payload, Line = line }.ToByteArray(), "chat");

    /// <summary>A refusal is quick, and must not pass for an answer.</summary>
    public async Task<byte[]> Send(string path, byte[] body, string service = "logic")
    {
        var answer = await Post($"{server}/{service}/api/v1/{path}", body);
        // BasicResp reads just the part that answers have in common; protobuf tolerates the fields
        // it doesn't know. The caller gets the raw bytes to parse as the real type.
        return BasicResp.Parser.ParseFrom(answer).Baseinfo.Status == 0
            ? answer
            : throw new InvalidOperationException($"{path} was refused");
    }

    public Task<byte[]> SendBare(byte[] body) => Post($"{bare}/{device}", body);

    private async Task<byte[]> Post(string url, byte[] body)
    {
        using var message = new HttpRequestMessage(HttpMethod.Post, url) { Content = new ByteArrayContent(body) };
        message.Content.Headers.ContentType = new(Gate.Protobuf);
        // The first login has no token yet and goes out without this header.
        message.Headers.Authorization = token == "" ? null : new AuthenticationHeaderValue("Bearer", token);
        using var answer = await http.SendAsync(message);
        answer.EnsureSuccessStatusCode();
        return await answer.Content.ReadAsByteArrayAsync();
    }
}
