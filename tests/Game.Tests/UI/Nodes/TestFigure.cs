using Engine.Figures;

namespace Game.Tests.UI;

/// <summary>Figures without pictures, baked and loaded as the game's own are.</summary>
internal static class TestFigure
{
    /// <param name="description">As the baker writes it for a drawn figure.</param>
    public static SkeletonData Read(string key, string description)
    {
        var container = new AssetFileWriter();
        container.Add($"{key}_SkeletonData.asset", "skeleton", SkeletonPack.Write(PlacedJson.Parse(description, key), []));
        var file = Path.GetTempFileName();
        container.Save(file);
        var opened = AssetFile.Open(file)!;
        var read = SkeletonAnimation_Static.getBundleSkeletonDataAsset(key, opened)!;
        opened.Close();
        File.Delete(file);
        return read;
    }
}
