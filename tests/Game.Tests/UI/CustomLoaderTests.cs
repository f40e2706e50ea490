/*
 * Writes a 3 by 2 PNG into the packaged folder and checks that a CustomLoader takes its size from
 * it.
 */
using SkiaSharp;

namespace Game.Tests.UI;

public sealed class CustomLoaderTests : GameTest
{
    public CustomLoaderTests() => WithoutContent();

    [Fact]
    public void A_portrait_comes_from_a_file()
    {
        CustomLoaderBinder.BindAll();
        using (var bitmap = new SKBitmap(3, 2))
        using (var png = bitmap.Encode(SKEncodedImageFormat.Png, 100))
        {
            Directory.CreateDirectory(Folders.PackagedPath);
            File.WriteAllBytes(Path.Join(Folders.PackagedPath, "portrait.png"), png.ToArray());
        }

        var loader = new CustomLoader { AutoSize = true };
        loader.Url = "portrait.png";
        Assert.Equal(new(3, 2), loader.Size);
        // A picture is already loaded here, so null shows that a path leading out of the folder
        // clears it; a missing file does so without logging an error.
        loader.Url = "../portrait.png";
        Assert.Null(loader.Picture);
        loader.Url = "nothing";
        Assert.Equal((null, 0), (loader.Picture, Errors.Count));
    }
}
