using Engine.Assets;
using Engine.Scenes;

namespace Engine.Tests.Assets;

public sealed class AssetFileTests : EngineTest
{
    private readonly string folder = Directory.CreateTempSubdirectory("assets").FullName;

    private string File => Path.Join(folder, "some.assets");

    public override void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(13)]
    public void What_was_packed_comes_out_by_name_and_by_type(int prefix)
    {
        Template.Register("Cameras/Battle", camera => camera.Add<Probe>());
        Pack(prefix);

        var file = AssetFile.Open(File, prefix)!;
        Assert.Equal("火焰", file.Load<TextAsset>("table.json")!.Text);
        Assert.Equal([1, 2, 3], file.Load<TextAsset>("bytes")!.Bytes);
        Assert.Equal(["Table.json", "bytes"], file.LoadAll<TextAsset>().ConvertAll(text => text.Name));
        Assert.NotNull(file.Load<Template>("camera")!.Make().Get<Probe>());
        Assert.Null(file.Load<TextAsset>("camera"));

        var later = file.LoadAsync<TextAsset>("table.json");
        Assert.Null(later.Result);
        Frames(1);
        Assert.Equal("火焰", later.Result!.Text);
        file.Close();
        Assert.Null(file.Load<TextAsset>("bytes"));
    }

    [Fact]
    public void Broken_files_give_nothing_and_never_throw()
    {
        Pack(0);
        var whole = System.IO.File.ReadAllBytes(File);
        for (var length = 0; length < whole.Length; length++)
        {
            System.IO.File.WriteAllBytes(File, whole[..length]);
            Assert.Null(AssetFile.Open(File));
        }

        var random = new Random(1);
        for (var i = 0; i < 500; i++)
        {
            var damaged = (byte[])whole.Clone();
            for (var j = 0; j < 3; j++)
                damaged[random.Next(damaged.Length)] = (byte)random.Next(256);
            System.IO.File.WriteAllBytes(File, damaged);
            var file = AssetFile.Open(File);
            file?.LoadAll<TextAsset>();
            file?.Close();
        }

        Assert.Null(AssetFile.Open(File, 5));
        Assert.Null(AssetFile.Open(folder + "/missing"));
        Assert.Null(AssetFile.Open(folder));
        Assert.Null(PackagedAssets.Load<TextAsset>("missing.json"));
    }

    [Theory]
    [InlineData("HeadImage/12.png", "HeadImage/12.png")]
    [InlineData("/HeadImage/12.png", "HeadImage/12.png")]
    [InlineData("a/../b.png", "b.png")]
    [InlineData("../HURes2/b.png", null)]
    [InlineData("..", null)]
    [InlineData("a/../../b", null)]
    [InlineData("a\\..\\..\\b", null)]
    [InlineData("c:/windows", null)]
    [InlineData("", null)]
    [InlineData(".", null)]
    public void Names_from_outside_stay_in_their_folder(string name, string? below)
    {
        var root = folder.Replace('\\', '/') + "/HURes";
        Assert.Equal(below == null ? null : $"{root}/{below}", Folders.Combine(root, name));
    }

    private void Pack(int prefix)
    {
        var writer = new AssetFileWriter();
        writer.Add("Table.json", "text", "火焰"u8.ToArray());
        writer.Add("camera", "template", "Cameras/Battle"u8.ToArray());
        writer.Add("bytes", "text", [1, 2, 3]);
        writer.Save(File, prefix);
    }
}
