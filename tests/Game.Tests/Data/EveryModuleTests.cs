namespace Game.Tests.Data;

/// <summary>The saved tables of all features, with a player who owns something of each.</summary>
public sealed class EveryModuleTests : GameTest
{
    /// <summary>These follow from other values at every start: a wait that is over, a pack's level, the count of a full pass.</summary>
    private static readonly string[] WorkedOutAnew = ["reset.targetTime", "store.data.1401.lv", "wybz.active.count", "tjbz.active.count"];

    /// <summary>Whether a board is open follows from the date. A boost's time and a trial's record run on, and are saved at their own pace.</summary>
    private static readonly string[] SavedNowAndThen = [".isUnlock", ".remainTime", "record."];

    private static IEnumerable<IDataHandler> Modules => ModuleManager.Instance.moduleDatas.Values;

    [Fact]
    public void A_fresh_program_reads_back_all_that_a_feature_has_saved()
    {
        SamplePlayer.Late.LoadHub();
        var saved = Tables();

        Restart();
        SamplePlayer.New.LoadHub();
        ModuleManager.Instance.ReloadGameData(saved);

        Assert.Empty(Values(saved).Except(Values(Tables())).Where(static lost => !WorkedOutAnew.Contains(lost.Path)));
    }

    /// <summary>The late player of 27 December 2026, without what the game works out anew at each start. Keep an entry that you rename readable.</summary>
    [Fact]
    public void A_save_of_version_1_0_opens_with_all_that_it_had()
    {
        SetDate(new DateTimeOffset(2026, 12, 30, 13, 45, 0, TimeSpan.Zero));
        var saved = JsonParse.DeserializeObject(File.ReadAllText(Ledger.PathOf("Game.Tests/Data/version-1.0.json")))!;
        SamplePlayer.New.LoadHub();
        ModuleManager.Instance.ReloadGameData(saved);

        Assert.Empty(Values(saved).Except(Values(Tables())));
    }

    [Fact]
    public void An_early_save_whose_entries_have_only_their_ids_is_loaded_without_an_error()
    {
        SamplePlayer.Late.LoadHub();
        var saved = (Dictionary<string, object?>)OnlyIds(Tables())!;

        Restart();
        SamplePlayer.New.LoadHub();
        ModuleManager.Instance.ReloadGameData(saved);
        var hub = new EducationData();
        hub.preload();

        Assert.NotEmpty(hub.equipmentDataRoot.dataList.SelectMany(static kind => kind.instanceDatas));
    }

    [Fact]
    public void What_a_player_changes_is_saved_with_the_frame()
    {
        EnterAs(SamplePlayer.Mid);
        Play(2);
        foreach (var module in Modules)
            module.GetStringByEncrptUserData(); // brings its table up to date, as a save does

        Game.Samples.AutoPlayer.Begin(new Game.Samples.JourneyLog());
        Play(240, framesPerSecond: 30);
        Frames(5);

        var saved = Modules.SelectMany(LastSaved).ToHashSet();
        var unsaved = Values(Tables()).Except(saved)
            .Where(static value => !SavedNowAndThen.Any(value.Path.Contains)).ToList();
        Assert.True(unsaved.Count == 0, string.Join('\n', unsaved));
    }

    private static IEnumerable<(string Path, object? Value)> LastSaved(IDataHandler module)
    {
        var table = module.GetType().GetProperty("userData")!.GetValue(module);
        return Values(JsonParse.DeserializeObject(JsonParse.SerializeObject(table)), module.tableName!);
    }

    private static object? OnlyIds(object? saved) => saved switch
    {
        Dictionary<string, object?> entries => entries.Where(static entry => entry is { Key: "id" } or { Value: Dictionary<string, object?> or List<object?> })
            .ToDictionary(static entry => entry.Key, static entry => OnlyIds(entry.Value)),
        List<object?> list => list.ConvertAll(OnlyIds),
        _ => saved,
    };

    private static Dictionary<string, object?> Tables() => Modules.ToDictionary(
        static module => module.tableName!,
        static module =>
        {
            module.SaveCacheData();
            return (object?)module.GetDictionaryByDecryptUserData(module.GetStringByEncrptUserData());
        });

    private static IEnumerable<(string Path, object? Value)> Values(object? saved, string path = "") => saved switch
    {
        Dictionary<string, object?> entries => entries.SelectMany(entry => Values(entry.Value, path == "" ? entry.Key : $"{path}.{entry.Key}")),
        List<object?> list => list.Index().SelectMany(entry => Values(entry.Item, $"{path}.{entry.Index}")),
        _ => [(path, saved)],
    };
}
