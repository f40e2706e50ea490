/*
 * Tests the way of assets from an AssetFileWriter through a file on disk back to AssetFile, and
 * how pictures are shrunk, freed and read again. Pack writes the same three entries for the tests
 * that need a sound file; the picture tests write their own "sheet" or hand PNG bytes straight to
 * PictureSource.Decode. Window size and Texture.Drawn are static state, so a test that changes
 * them sets them back before it ends. Each test works in a temporary folder that Dispose deletes.
 */
using Engine.Assets;
using Engine.Drawing;
using SkiaSharp;

namespace Engine.Tests.Assets;

public sealed class AssetFileTests : EngineTest
{
    private readonly string folder = Directory.CreateTempSubdirectory("assets").FullName;

    /// <summary>
    /// Hides System.IO.File inside this class, which is why the tests write out that name in full.
    /// </summary>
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
        // Packed as "Table.json": a lookup ignores case, while LoadAll below gives the name as it
        // was written.
        Assert.Equal("火焰", file.Load<TextAsset>("table.json")!.Text);
        Assert.Equal([1, 2, 3], file.Load<TextAsset>("bytes")!.Bytes);
        Assert.Equal(["Table.json", "bytes"], file.LoadAll<TextAsset>().ConvertAll(text => text.Name));
        Assert.NotNull(file.Load<Template>("camera")!.Make().Get<Probe>());
        // The name exists, but its type is a template, so asking for a text finds nothing.
        Assert.Null(file.Load<TextAsset>("camera"));
        Pack(prefix); // while it is open

        var later = file.LoadAsync<TextAsset>("table.json");
        // Even a load that could finish at once gives its result only with the next frame.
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
        // Every shorter length is tried, from the empty file to one missing a single byte, and
        // each must be refused.
        for (var length = 0; length < whole.Length; length++)
        {
            System.IO.File.WriteAllBytes(File, whole[..length]);
            Assert.Null(AssetFile.Open(File));
        }

        // The fixed seed repeats the same damage in every run. Open may return a file or null
        // here, since a changed byte can land in a text and do no harm; only an exception fails
        // the test.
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

    /// <summary>
    /// Parts with ".." are resolved first and the result must lie below the root: "a/../b.png"
    /// stays inside, "a/../../b" climbs out. "../HURes2/b.png" is a sibling whose path begins with
    /// the same letters as the root, so comparing beginnings without the slash would let it in.
    /// </summary>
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

    [Fact]
    public void A_small_window_keeps_fewer_pixels_of_a_picture_and_all_can_still_be_read()
    {
        var pixels = Enumerable.Range(0, 15).Select(static i => new Color32((byte)(i * 16), 0, 100)).ToArray();
        var png = Texture.FromPixels(5, 3, pixels).ToPng();
        var writer = new AssetFileWriter();
        writer.Add("sheet", "texture", png);
        writer.Save(File);

        // The texture is loaded for a small window, yet must still report its full size and give
        // exact pixels after the window has grown and the file is closed.
        PictureSource.FitWindow(0.4f);
        var file = AssetFile.Open(File)!;
        var texture = file.Load<Texture>("sheet")!;
        file.Close();
        PictureSource.FitWindow(1);
        Assert.Equal((5, 3), (texture.Width, texture.Height));
        Assert.Equal(pixels[13], (Color32)texture.GetPixel(3, 2));

        // Sizes are rounded up: 5 by 3 pixels at step 2 become 3 by 2.
        using var small = SKBitmap.FromImage(PictureSource.Decode(png, 2, retouch: null)!);
        Assert.Equal((3, 2), (small.Width, small.Height));
        Assert.Equal((10 + 11 + 5 + 6) * 16 / 4, small.GetPixel(0, 0).Red); // the upper rows come last in the game
        // The fifth column has no neighbour and counts twice: (14 + 14 + 9 + 9) * 16 / 4 = 184,
        // the same as the mean of two.
        Assert.Equal((14 + 9) * 16 / 2, small.GetPixel(2, 0).Red);
        Assert.Equal(4 * 16, small.GetPixel(2, 1).Red);

        using var third = SKBitmap.FromImage(PictureSource.Decode(png, 3, retouch: null)!);
        Assert.Equal((2, 1), (third.Width, third.Height));
        Assert.Equal(new SKColor((10 + 11 + 12 + 5 + 6 + 7 + 0 + 1 + 2) * 16 / 9, 0, 100), third.GetPixel(0, 0));
        // Columns 3, 4 and 4 again give 78 * 16 / 9 = 138.67, so the result must be rounded to 139
        // and not cut off.
        Assert.Equal((byte)Math.Round((13 + 28 + 8 + 18 + 3 + 8) * 16 / 9.0), third.GetPixel(1, 0).Red); // the edge is repeated
    }

    [Fact]
    public void A_capture_frees_what_it_no_longer_draws_and_reads_it_again()
    {
        var writer = new AssetFileWriter();
        writer.Add("sheet", "texture", Texture.FromPixels(1, 1, [new Color32(10, 20, 30)]).ToPng());
        writer.Save(File);
        var texture = AssetFile.Open(File)!.Load<Texture>("sheet")!;

        Texture.Drawn = [];
        var paint = texture.PaintFor(BlendMode.Normal, greyed: false, card: null);
        // The paint was asked for since tracking began, so this call keeps it. Only a call with no
        // PaintFor since the one before frees it, hence the two calls in a row below.
        Texture.FreeUndrawn();
        Assert.Same(paint, texture.PaintFor(BlendMode.Normal, greyed: false, card: null));
        Texture.FreeUndrawn();
        Texture.FreeUndrawn();
        Assert.Empty(Texture.Drawn);
        Assert.NotSame(paint, texture.PaintFor(BlendMode.Normal, greyed: false, card: null));
        Assert.Equal(new Color32(10, 20, 30), (Color32)texture.GetPixel(0, 0));
        // Static, so tracking would otherwise go on in later tests.
        Texture.Drawn = null;
    }

    [Fact]
    public void Four_pixels_are_mixed_into_one_across_a_whole_row()
    {
        const int width = 23;
        var pixels = Enumerable.Range(0, width * 2).Select(static i => new Color32((byte)(i * 5), (byte)(255 - i), (byte)(i * i), 255)).ToArray();
        using var small = SKBitmap.FromImage(PictureSource.Decode(Texture.FromPixels(width, 2, pixels).ToPng(), 2, retouch: null)!);
        for (var x = 0; x < small.Width; x++)
        {
            // The width is odd, so the last column is paired with itself: x = 11 gives min(23, 22)
            // = 22.
            var right = Math.Min(x * 2 + 1, width - 1);
            Color32[] mixed = [pixels[x * 2], pixels[right], pixels[x * 2 + width], pixels[right + width]];
            Assert.Equal(
                new SKColor(Mean(mixed, static pixel => pixel.R), Mean(mixed, static pixel => pixel.G), Mean(mixed, static pixel => pixel.B)),
                small.GetPixel(x, 0));
        }

        // Adding 2 rounds halves up: the blue values 0, 1, 17 and 64 at x = 0 sum to 82, and 84 /
        // 4 = 21.
        static byte Mean(Color32[] mixed, Func<Color32, int> colour) => (byte)((mixed.Sum(colour) + 2) / 4);
    }

    [Fact]
    public void A_figure_keeps_the_pixels_of_its_usual_size_until_it_is_drawn_larger()
    {
        var figure = new PictureSource(static () => null, isFine: true);
        PictureSource.FitWindow(0.372f);
        figure.NoteSize(1 / (5.4f * 5.4f));
        Assert.Equal(4, figure.Step);
        // A larger size lowers the step from 4 to 3, and the smaller one after it must not raise
        // it again.
        figure.NoteSize(1 / (4.2f * 4.2f));
        figure.NoteSize(1 / (5.4f * 5.4f));
        Assert.Equal(3, figure.Step);
        figure.NoteSize(1 / (3.1f * 3.1f));
        Assert.Equal(2, figure.Step);
        PictureSource.FitWindow(1);
        Assert.Equal(1, figure.Step);
    }

    private void Pack(int prefix)
    {
        var writer = new AssetFileWriter();
        writer.Add("Table.json", "text", "火焰"u8.ToArray());
        // A template's content is only the name under which it was registered, so a test must
        // register "Cameras/Battle" before it loads this.
        writer.Add("camera", "template", "Cameras/Battle"u8.ToArray());
        writer.Add("bytes", "text", [1, 2, 3]);
        writer.Save(File, prefix);
    }
}
