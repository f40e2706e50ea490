using System.Text;
using System.Text.RegularExpressions;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Messages;
using Microsoft.Data.Sqlite;

namespace Server.Tests;

/// <summary>Whoever is signed in as one player and names another one, in any call, neither changes nor reads what belongs to that one.</summary>
public sealed partial class ForeignNameTests : GameTest
{
    private const string AccountName = "victim", Secret = "plum-blossom7";

    [Fact]
    public void Nobody_acts_for_another_player()
    {
        var victim = World.LoggedInPlayer();
        var clan = GiveHimSomethingOfEverything(victim);
        string[] own = [victim.Id, $"{clan}"];
        var (thieves, before) = (new List<string>(), Rows(own, []));
        var numbers = before.SelectMany(static row => Numbers().Matches(row)).Select(static number => int.Parse(number.Value)).ToHashSet();
        Assert.True(before.Count > 15 && numbers.Count is > 5 and < 40, string.Join('\n', before));

        foreach (var path in World.Running.Calls)
        {
            var thief = World.LoggedInPlayer();
            thieves.Add(thief.Id);
            var request = RequestOf(path);
            foreach (var number in numbers)
            {
                foreach (var text in (string[])[victim.Id, "shield", "call"])
                {
                    Fill(request, number, name => name switch
                    {
                        "userId" or "forceUserId" => victim.Id,
                        "thirdParty" => "name",
                        "openId" or "userName" => AccountName,
                        "group" => $"{clan}_dev_chartRoom",
                        _ => text,
                    });
                    Assert.False(IsSecretIn(Call(thief, path, request, named: victim.Id)), $"{path} tells of another player's game: {request}");
                }
            }

            var after = Rows(own, thieves);
            Assert.True(before.SequenceEqual(after), $"{path} has changed another player's {string.Join('\n', before.Except(after))}");
        }
    }

    /// <returns>His clan.</returns>
    private int GiveHimSomethingOfEverything(Player victim)
    {
        var (friend, stranger, applicant) = (new FriendCaller(World), new FriendCaller(World), new ClanCaller(World));
        TestServer.Wait(async () =>
        {
            await victim.Save("resource", $$"""{"secret":"{{Secret}}"}""");
            await victim.Save("house", """{"data":{"1":{"part":{"1":{"upgrade":{"level":3}}}}}}""", 200);
            await victim.Bind("name", AccountName, Secret);
        });
        friend.Ask(victim.Id);
        Call(victim, "friend/applyAdd", new FriendApplyAddReq { UserId = friend.Id });
        friend.Send(victim.Id, FriendMsg.GiveSticker, FriendCaller.Gift());
        friend.Send(victim.Id, FriendMsg.Rob, FriendCaller.Raid);
        stranger.Ask(victim.Id);
        Call(victim, "all/interactSet", new AllInteractSetReq { Data = { new AllInteractSetQuery { Key = "shield", Value = 5 } } });
        Call(victim, "inviteCode/get", new InviteCodeGetReq { Key = "call" });
        Call(victim, "rank/set", new RankSetReq { Datas = { [1] = new() { Type = 1, Count = 50, Period = -1 } } });
        Call(victim, "clan/create", new ClanCreateReq { Data = new() { Name = "Tea House" } });
        Call(victim, "clan/startTrial", new ClanStartTrialReq());
        var clan = ClanGetResp.Parser.ParseFrom(Call(victim, "clan/get", new ClanGetReq())).Data.Id;
        Call(victim, "chat/send", new ChatReq { Group = $"{clan}_dev_chartRoom", Text = $$"""{"t":0,"txt":"{{Secret}}"}""" });
        applicant.Apply(clan);
        return clan;
    }

    /// <param name="named">The player whom the caller claims to be; null for himself.</param>
    private static byte[] Call(Player caller, string path, IMessage request, string? named = null)
    {
        var header = caller.Header;
        header.Userid = named ?? caller.Id;
        header.Token = Signature.Of(Settings.Text("requestKey"), request switch
        {
            AccountLoginReq { Data: var it } =>
                [header.DeviceId, header.Os, header.Version, header.Userid, it.UniqueId, it.ThirdParty, it.OpenId, it.Token],
            RankSetReq it => [header.DeviceId, header.Os, header.Version, header.Userid, RankSetHttpRequest.Digest(it)],
            IAPInstGetReq { Data: var it } => IAPHttp.Signed(header, it.ProductId, it.Channel),
            IAPPendingReq => IAPHttp.Signed(header, header.Os),
            _ => [header.DeviceId, header.Os, header.Version, header.Userid],
        });
        request.Descriptor.FindFieldByName("baseinfo").Accessor.SetValue(request, header);
        var role = path.Split('/')[0] is "cloud" or "chat" ? path.Split('/')[0] : "logic";
        return TestServer.Wait(async () =>
        {
            using var answer = await caller.Post($"{role}/api/v1/{path.Replace($"{role}/", "")}", request.ToByteArray());
            return await answer.Content.ReadAsByteArrayAsync();
        });
    }

    /// <summary>Requests are named after their calls: "friend/get" sends a FriendGetReq, all calls of the chat a ChatReq.</summary>
    private static IMessage RequestOf(string path)
    {
        var words = path.Replace("cloud/", "").Split('/');
        return new[] { string.Concat(words), words[0] }
            .Select(static name => typeof(BaseReq).Assembly.GetTypes().FirstOrDefault(type => type.Name.Equals($"{name}Req", StringComparison.OrdinalIgnoreCase)))
            .OfType<Type>().Select(static type => (IMessage)Activator.CreateInstance(type)!).First();
    }

    /// <param name="number">For all fields with numbers.</param>
    /// <param name="text">By the name of a field.</param>
    private static void Fill(IMessage message, int number, Func<string, string> text)
    {
        foreach (var field in message.Descriptor.Fields.InDeclarationOrder().Where(static field => field.Name != "baseinfo"))
        {
            if (field.IsMap)
            {
                var entries = (System.Collections.IDictionary)field.Accessor.GetValue(message);
                entries.Clear();
                entries.Add(Value(field.MessageType.FindFieldByNumber(1)), Value(field.MessageType.FindFieldByNumber(2)));
            }
            else if (field.IsRepeated)
            {
                var list = (System.Collections.IList)field.Accessor.GetValue(message);
                list.Clear();
                list.Add(Value(field));
            }
            else
            {
                field.Accessor.SetValue(message, Value(field));
            }
        }

        object Value(FieldDescriptor field)
        {
            if (field.FieldType != FieldType.Message)
                return field.FieldType switch
                {
                    FieldType.String => text(field.Name),
                    FieldType.Bool => true,
                    FieldType.Double => (double)number,
                    FieldType.Int64 => (long)number,
                    _ => number,
                };

            var inner = field.MessageType.Parser.ParseFrom([]);
            Fill(inner, number, text);
            return inner;
        }
    }

    private static bool IsSecretIn(byte[] answer)
    {
        var text = Encoding.Latin1.GetString(answer);
        return text.Contains(Secret) || Packed().Matches(text).Any(static part => StringConvert.GZipDecompressString(part.Value)?.Contains(Secret) == true);
    }

    /// <summary>All rows of the server with one of these texts or numbers, but for the time at which a player was last seen.</summary>
    /// <param name="except">Leaves out the rows with one of these.</param>
    private List<string> Rows(string[] of, List<string> except)
    {
        using var database = new SqliteConnection($"Data Source={Path.Join(World.Folder, "games.db")};Pooling=False");
        database.Open();
        return
        [
            .. database.Rows("SELECT name FROM sqlite_master WHERE type = 'table' ORDER BY name", static row => row.GetString(0))
                .SelectMany(table => database.Rows($"SELECT * FROM {table}", row => $"{table}: " + string.Join(", ", Enumerable.Range(0, row.FieldCount)
                    .Where(column => row.GetName(column) != "lastActivity")
                    .Select(column => row.GetValue(column) is byte[] bytes ? Convert.ToHexString(bytes) : $"{row.GetValue(column)}"))))
                .Where(row => of.Any(row.Contains) && !except.Any(row.Contains)),
        ];
    }

    [GeneratedRegex(@"(?<=[:,] )\d{1,9}(?=,|$)")]
    private static partial Regex Numbers();

    [GeneratedRegex("H4sI([A-Za-z0-9+/]{4})+([A-Za-z0-9+/]{2}==|[A-Za-z0-9+/]{3}=)?")]
    private static partial Regex Packed();
}
