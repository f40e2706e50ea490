using Engine.Assets;
using Game.Data;
using Google.Protobuf;
using Messages;

namespace Benchmarks;

/// <summary>
/// What saving takes of a frame in the late player's game, without what other threads do: each of his modules, those that the end of a
/// trial saves at once, the pack that waits for the server, and its upload with every table that there is.
/// </summary>
public sealed class SavingBenchmark : IBenchmark
{
    private const int Rounds = 30;
    private const int Told = 6;

    private static readonly string[] EndOfTrial =
        ["record", "trial3", "chest", "store", "resource", "vanity", "equipment", "mystery", "battlePass", "hd"];

    public string Name => "saving";

    public void Run(Action<string, double> report)
    {
        using var game = new LateGame();
        var costs = new Dictionary<string, double>();
        foreach (var (module, handler) in ModuleManager.Instance.moduleDatas)
        {
            if (handler.tableName != null)
                costs[module] = Usual(handler.SaveCacheData);
        }

        costs["end of a trial"] = Usual(() => Array.ForEach(EndOfTrial, static module => ModuleManager.Instance.moduleDatas[module].SaveCacheData()));

        var pack = PackDataHandler.Instance;
        costs["pack"] = Usual(() =>
        {
            pack.dataRoot.timestamp++;
            pack.SaveCacheData();
            KeyValueStore.Player.FlushInBackground();
        });
        var packed = PackUpload.Pack(pack.dataRoot.datas, DatabaseManager.Instance); // beside the game
        costs["upload"] = costs["pack"] + Usual(() =>
        {
            var query = new PackQuery();
            PackUpload.Fill(query, packed, 1);
            query.ToByteArray();
        });
        report("pack-kb", pack.dataRoot.datas.Values.Sum(static text => text.Length) / 1000.0);
        foreach (var (module, time) in costs.OrderByDescending(static pair => pair.Value).Take(Told))
            report($"saving {module}, ms", time);
        report("slowest-save-ms", costs.Values.Max());
    }

    private static double Usual(Action work) => FrameCost.Median([.. Enumerable.Range(0, Rounds).Select(_ => FrameCost.Record(_ => work()))]);
}
