/*
 * Checks both ends of publishing: that PublishedUpdates turns baked folders into versions the
 * server hands out under /cdn, and that the server's configuration offers a version only to a game
 * whose content form matches. The first test bakes into one folder again and again, so each
 * Publish must come before the next Baked. The second needs just an empty version folder, since it
 * asks for the offer and fetches nothing.
 */
using System.Net;
using Messages;

namespace Server.Tests;

public sealed class PublishTests
{
    [Fact]
    public async Task A_published_version_is_served_and_nothing_beside_it()
    {
        await using var server = await TestServer.Start();
        var updates = new PublishedUpdates(server.Folder);
        // Retags what lies in the sounds folder: Baked marks it buildin, the served manifest says
        // ingame.
        var later = new CollectionSetting { Elements = { new() { FolderPath = "sounds", BundlePos = EBundlePos.ingame } } };
        updates.Publish(Baked(2, "old"), later);

        // Version 2 is taken by now, so other content under that number is refused.
        Assert.Throws<InvalidDataException>(() => updates.Publish(Baked(2, "new"), later));
        // As text, 10 would sort before 2; Newest must compare numbers.
        updates.Publish(Baked(10, "new"), later);

        using var client = new HttpClient();
        var manifest = new PatchManifest();
        manifest.Parse(await client.GetByteArrayAsync($"{server.Running.Address}/cdn/{updates.Newest}/PatchManifest.bytes"));
        // The hit file is unchanged, so it keeps version 2, while the changed catalogue gets 10.
        Assert.Equal([("sounds.resource", 10, "buildin"), ("sounds/hit.resource", 2, "ingame")], manifest.Elements.Values.Select(file => (file.Name, file.Version, file.Tag)));
        Assert.Equal("new", await client.GetStringAsync($"{server.Running.Address}/cdn/10/sounds.resource"));
        // Encoded separators keep the client from resolving the dots before it sends them.
        foreach (var outside in new[] { "games.db", "..%2Fgames.db", "10/..%2F..%2Fgames.db", "..%5Cgames.db" })
            Assert.Equal(HttpStatusCode.NotFound, (await client.GetAsync($"{server.Running.Address}/cdn/{outside}")).StatusCode);

        string Baked(int version, string catalogue)
        {
            var folder = Directory.CreateDirectory(Path.Join(server.Folder, "baked", "sounds")).Parent!.FullName;
            var baked = new PatchManifest { Version = version };
            foreach (var (name, text) in new[] { ("sounds.resource", catalogue), ("sounds/hit.resource", "hit") })
            {
                File.WriteAllText(Path.Join(folder, name), text);
                // The length counts as the size in bytes because the texts are ASCII.
                baked.Elements.Add(
                    name, new PatchElement(name, HashUtility.FileMD5(Path.Join(folder, name)), version, text.Length, "buildin"));
            }

            File.WriteAllBytes(Path.Join(folder, PatchDefine.PatchManifestFileName), baked.ToBytes());
            return folder;
        }
    }

    /// <param name="form">What the game names. One from before it was told sends 0.</param>
    [Theory]
    [InlineData(PatchDefine.ContentForm, 2)]
    [InlineData(0, 0)]
    [InlineData(PatchDefine.ContentForm + 1, 0)]
    public async Task An_update_is_only_offered_to_a_game_that_can_read_it(int form, int offered)
    {
        await using var server = await TestServer.Start();
        Directory.CreateDirectory(new PublishedUpdates(server.Folder).FolderOf(2));

        var player = server.NewPlayer();
        var header = player.Header;
        header.Token = Signature.Of(Settings.Text("requestKey"), header.BundleId, header.Channel, header.Os, header.Version);
        var request = new SysConfigReq { Baseinfo = header, Data = new SysConfigQuery { ContentForm = form } };
        var answer = await player.Call("cloud/api/v1/sysconfig/get", request, SysConfigResp.Parser);

        var told = new SysConfig();
        told.initialize(HttpUtils.DeserializeObject<Dictionary<string, object?>>(answer.Data.Json));
        Assert.Equal((offered, offered > 0), (told.defaultResVersion, told.hotUpdate));
    }
}
