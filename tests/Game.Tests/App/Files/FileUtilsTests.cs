/*
 * Checks how FileUtils finds an asset by its bare name through a bundle relation, and how it
 * fetches and keeps pictures from the web. The constructor writes one small container and one
 * plain file, then sets a relation in which some names lead nowhere. The web tests talk to a
 * little HTTP server on the loopback address, which notes each request line, so the number of
 * requests tells whether a second load went out again.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Game.Tests.App;

/// <summary>Assets by their bare names, and pictures from the web.</summary>
public sealed class FileUtilsTests : GameTest
{
    /// <summary>One pixel.</summary>
    private static readonly byte[] Picture =
        Convert.FromBase64String("iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==");

    public FileUtilsTests()
    {
        WithoutContent();
        Time.LetFramesDriveTheClock(DateTimeOffset.UnixEpoch);
        Save(Folders.PackagedPath, "packed");
        File.WriteAllText(Path.Join(Folders.PackagedPath, "plain.txt"), "built in");
        // The first number of an AssetRef is an index into Bundles. Bundle 0 is on disk but holds
        // no absent.json, bundle 1 has no container, and 7 is past the end of the two.
        Files.SetBundleRelation(new BundleRelation
        {
            Bundles = [new("tables.resource", [], "abcd", EBundleEncryptMethod.Quick), new("lost.resource", [], "", EBundleEncryptMethod.None)],
            AssetRefs = [new("a.json", 0, 0), new("absent.json", 0, 0), new("lost.json", 1, 0), new("wild.json", 7, 0)],
            Reses =
            [
                .. ((string[])["a.json", "absent.json", "lost.json", "wild.json"])
                .Select(static name => Res(name, ResPathType.BundleAssets, $"Tables/{name}")),
                Res("own.txt", ResPathType.Resources, "plain.txt"), Res("odd.txt", (ResPathType)5, "plain.txt"),
            ],
        });

        static ResInfo Res(string name, ResPathType type, string path) => new(name, type, path, EAssetEncryptMethod.None);
    }

    private static FileUtils Files => FileUtils.Instance;

    [Theory]
    [InlineData("a.json", "packed")]
    [InlineData("a.plist", "packed")]
    [InlineData("own.txt", "built in")]
    [InlineData("unknown.json", null)]
    [InlineData("absent.json", null)]
    [InlineData("lost.json", null)]
    [InlineData("wild.json", null)]
    [InlineData("odd.txt", null)]
    public void At_once_or_later_a_name_gives_the_same(string name, string? text)
    {
        // a.plist has no entry in the relation, yet it must give the text of a.json.
        Assert.Equal(text, Files.LoadFromFile<TextAsset>(name)?.Text);
        var heard = new List<string?>();
        Files.LoadFromFileAsync<TextAsset>(name, asset => heard.Add(asset?.Text));
        Frames(10);
        // A name that leads nowhere must still be answered, once and with null, so that no caller
        // waits for ever.
        Assert.Equal([text], heard);
    }

    [Theory]
    [InlineData(true, true, "downloaded")]
    [InlineData(true, false, "packed")]
    [InlineData(false, true, "packed")]
    public void A_downloaded_container_counts_while_updates_are_on(bool updates, bool isThere, string text)
    {
        Files.enableHotUpdate = updates;
        // The downloaded container has the same file name and entries as the packed one, so only
        // the text tells which was read.
        if (isThere)
            Save(Path.Join(Folders.PersistentPath, "HURes"), "downloaded");
        Assert.Equal(text, Files.LoadFromFile<TextAsset>("a.json")!.Text);
    }

    /// <summary>
    /// The last number counts requests over two loads: 1 when the first picture was kept, 2 when
    /// nothing was kept, 0 when the address was refused before anything was sent. An asid has to
    /// come once and may not decode to a path, and every part of the query needs a value.
    /// </summary>
    [Theory]
    [InlineData("picture.png?size=2", true, 2)]
    [InlineData("portraits.morvu.example/p?size=2&asid=a%2Db_7", true, 1)]
    [InlineData("portraits.morvu.example/gone?asid=7", false, 2)]
    [InlineData("portraits.morvu.example/words?asid=7", false, 2)]
    [InlineData("picture.png", false, 0)]
    [InlineData("portraits.morvu.example/p?size=2", false, 0)]
    [InlineData("portraits.morvu.example/p?asid=7&asid=8", false, 0)]
    [InlineData("portraits.morvu.example/p?asid=7&large", false, 0)]
    [InlineData("portraits.morvu.example/p?asid=..%2F..%2Fplayer", false, 0)]
    public void Only_a_good_portrait_is_kept_for_the_next_time(string path, bool comes, int downloads)
    {
        // Port 0 lets the system choose a free one. Disposing the listener at the end of the test
        // also ends the loop in Serve, whose pending accept then fails.
        using var web = new TcpListener(IPAddress.Loopback, 0);
        web.Start();
        var asked = new List<string>();
        _ = Task.Run(() => Serve(web, asked));
        var pictures = new List<Texture?>();
        for (var i = 0; i < 2; i++)
        {
            Files.LoadWebImageFromUrl($"http://{web.LocalEndpoint}/{path}", (_, picture) => pictures.Add(picture));
            Frames(10);
        }

        Assert.Equal([comes, comes], pictures.Select(picture => picture != null));
        Assert.Equal(downloads, asked.Count);
    }

    [Fact]
    public void An_address_can_not_name_a_file_of_this_machine()
    {
        if (OperatingSystem.IsWindows())
            return; // no file's name has a question mark there

        // The question mark belongs to the file's name. The file exists and holds a good picture,
        // so only its scheme can be the reason for the null.
        var path = Path.Join(Folder, "private.png?");
        File.WriteAllBytes(path, Picture);
        var pictures = new List<Texture?>();
        Files.LoadWebImageFromUrl($"file://{path}", (_, picture) => pictures.Add(picture));
        Frames(10);
        Assert.Null(Assert.Single(pictures));
    }

    /// <summary>
    /// Takes one connection at a time and reads just the request line, whose words choose the
    /// answer: "gone" gives status 404 with a good picture as its body, "words" gives 200 with a
    /// body that is no picture.
    /// </summary>
    private static async Task Serve(TcpListener web, List<string> asked)
    {
        while (true)
        {
            using var client = await web.AcceptTcpClientAsync();
            var stream = client.GetStream();
            var request = await new StreamReader(stream).ReadLineAsync() ?? "";
            asked.Add(request);
            var body = request.Contains("words") ? "no picture"u8.ToArray() : Picture;
            var head = $"HTTP/1.1 {(request.Contains("gone") ? 404 : 200)} \r\nConnection: close\r\nContent-Length: {body.Length}\r\n\r\n";
            await stream.WriteAsync((byte[])[.. Encoding.ASCII.GetBytes(head), .. body]);
        }
    }

    private static void Save(string folder, string text)
    {
        var container = new AssetFileWriter();
        // Another entry comes first, so a.json is read correctly only from its own place in the
        // container.
        container.Add("other.json", "text", "another table"u8.ToArray());
        container.Add("a.json", "text", Encoding.UTF8.GetBytes(text));
        container.Save(Path.Join(Directory.CreateDirectory(folder).FullName, "tables.resource"), prefix: 13);
    }
}
