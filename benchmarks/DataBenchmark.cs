/*
 * Measures what it takes to change one item in a bag of 4700 and save the whole, beside
 * serialising the user data with the standard library and writing it to a file. The nested classes
 * form a small data module on the game's own base classes; its configuration is made in memory.
 * Fill comes first, then the user data is loaded and saved once, and only then are size and times
 * taken.
 */
using System.Text.Json;
using Engine.Assets;
using Game.Core;
using Game.Data;

namespace Benchmarks;

/// <summary>What each frame costs in which something was saved.</summary>
public sealed class DataBenchmark : IBenchmark
{
    private const int Things = 4700; // a table of 200 KB

    public string Name => "data";

    public void Run(Action<string, double> report)
    {
        using var program = new FreshGame();
        DatabaseManager.Instance.setSecretSourceKey("player");
        var handler = BagDataHandler.Instance;
        handler.Fill(Things);
        handler.LoadUserData(null, null);
        handler.SaveCacheData();
        report("save-kb", handler.GetUserDataTable()!.Length / 1000.0);

        var saved = handler.userData;
        // The count changes in each pass, so that a save finds something new. Microseconds become
        // milliseconds by the division.
        report("save-ms", Measure.Of(() =>
        {
            handler.dataRoot.dataList[0].count++;
            handler.SaveCacheData();
            DatabaseManager.Instance.saveDB();
        }).Microseconds / 1000);
        report("bare JSON to a file, ms", Measure.Of(() =>
        {
            handler.dataRoot.dataList[0].count++;
            File.WriteAllBytes(Path.Join(Folders.PersistentPath, "bare"), JsonSerializer.SerializeToUtf8Bytes(saved));
        }).Microseconds / 1000);
    }

    private sealed class BagConfig : NSConfigObject;

    private sealed class BagData : UnitSimpleData<BagConfig>
    {
        public int count { get; set; } = 1000;

        public override Dictionary<string, object?> toCacheData()
        {
            // The current values go into the cache before the base method returns its dictionary.
            cacheData.setInt("count", count);
            cacheData.setBool("seen", true);
            return base.toCacheData();
        }
    }

    private sealed class BagConfigRoot : SimpleConfigRoot<BagConfig>;

    private sealed class BagDataRoot : SimpleDataRoot<BagConfig, BagData, BagConfigRoot>;

    private sealed class BagDataHandler : SimpleDataHandler<BagConfigRoot, BagDataRoot, BagDataHandler>
    {
        public override string module => "bag";

        public void Fill(int things)
        {
            // The keys are the texts "1" to "4700", each with an empty configuration. The field
            // has to be set before OnLoadConfig, which is handed nothing.
            _config = new Dictionary<string, object?>
            {
                ["config"] = Enumerable.Range(1, things).ToDictionary(id => $"{id}", object? (_) => new Dictionary<string, object?>()),
            };
            OnLoadConfig(null);
        }
    }
}
