using System.Net;

namespace Server.Tests;

public sealed class PublishTests
{
    [Fact]
    public async Task A_published_version_is_served_and_nothing_beside_it()
    {
        await using var server = await TestServer.Start();
        var updates = new PublishedUpdates(server.Folder);
        var later = new CollectionSetting { Elements = { new() { FolderPath = "sounds", BundlePos = EBundlePos.ingame } } };
        updates.Publish(Baked(2, "old"), later);

        Assert.Throws<InvalidDataException>(() => updates.Publish(Baked(2, "new"), later));
        updates.Publish(Baked(10, "new"), later);

        using var client = new HttpClient();
        var manifest = new PatchManifest();
        manifest.Parse(await client.GetByteArrayAsync($"{server.Running.Address}/cdn/{updates.Newest}/PatchManifest.bytes"));
        Assert.Equal([("sounds.resource", 10, "buildin"), ("sounds/hit.resource", 2, "ingame")], manifest.Elements.Values.Select(file => (file.Name, file.Version, file.Tag)));
        Assert.Equal("new", await client.GetStringAsync($"{server.Running.Address}/cdn/10/sounds.resource"));
        foreach (var outside in new[] { "games.db", "..%2Fgames.db", "10/..%2F..%2Fgames.db", "..%5Cgames.db" })
            Assert.Equal(HttpStatusCode.NotFound, (await client.GetAsync($"{server.Running.Address}/cdn/{outside}")).StatusCode);

        string Baked(int version, string catalogue)
        {
            var folder = Directory.CreateDirectory(Path.Join(server.Folder, "baked", "sounds")).Parent!.FullName;
            var baked = new PatchManifest { Version = version };
            foreach (var (name, text) in new[] { ("sounds.resource", catalogue), ("sounds/hit.resource", "hit") })
            {
                File.WriteAllText(Path.Join(folder, name), text);
                baked.Elements.Add(
                    name, new PatchElement(name, HashUtility.FileMD5(Path.Join(folder, name)), version, text.Length, "buildin"));
            }

            File.WriteAllBytes(Path.Join(folder, PatchDefine.PatchManifestFileName), baked.ToBytes());
            return folder;
        }
    }
}
