/*
 * Converts the player's clan data to and from the saved dictionary, which holds one set of fields
 * for each server he has played on. reloadData picks the set of the current server, keeps the
 * others in elsewhere and hands the chosen one to the base class. Load fills the objects that
 * initialize creates, and updateValue derives the lists and the progress from them. The keys
 * written in toCacheData must match those read in Load, except "else", which reloadData reads.
 */
namespace Game.Social;

/// <summary>The saved form. It does not contain the clan itself, which the server sends after each start.</summary>
partial class ClanData
{
    /// <summary>What he has in his clans on other servers, by his number there.</summary>
    private Dictionary<string, object?> elsewhere = [];

    /// <summary>His number on the server of this clan: each gives him another.</summary>
    [Saved("num")] private int number { get; set; }

    /// <summary>His jobs, contributions and rewards wait for him while he plays on another server, which knows nothing of his clan.</summary>
    public override void reloadData(Dictionary<string, object?>? parameters, ClanConfig config)
    {
        var here = AccountDataHandler.Instance.dataRoot?.orderId ?? 0;
        // A save without a number is taken as belonging to the current server, so nothing is
        // swapped for it.
        var last = parameters.intValue("num", here);
        var others = parameters.dictionaryValue("else") ?? [];
        if (here > 0 && last != here)
        {
            // A save with number 1 that is loaded on server 2 moves its fields to entry "1", then
            // takes entry "2" out as the current set, or null on a first visit. "else" is left out
            // of the moved fields, since otherwise the sets would nest deeper with each change of
            // server.
            others[$"{last}"] = parameters!.Where(static entry => entry.Key != "else").ToDictionary();
            parameters = others.dictionaryValue($"{here}");
            others.Remove($"{here}");
        }

        // The number is assigned after the base call because it is a saved property itself, and
        // the current server's has to win over a loaded one.
        base.reloadData(parameters, config);
        (number, elsewhere) = (here, others);
    }

    public override void initialize()
    {
        base.initialize();
        (model, getRewardModel, isNew, progress) = (null, null, false, default);
        (mems, donateModels, perTasks, memTasks) = ([], [], [], []);
        (trial, curr, donate, store) = (new(), new(), new(), new());
        // Load sets the target time on this object, so it must exist by then. As it is new each
        // time, the daily reset is attached to it only once.
        timeObj = new UpdateTimeObject { name = nameof(ClanData), type = UpdateTimeType.Day };
        timeObj.startEvent += startEvent;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("tt", timeObj.targetTime);
        cacheData.setDict("datas", Written(datas, static count => count));
        cacheData.setDict("tmpDatas", Written(tmpDatas, static count => count));
        cacheData.setDict("msuc", Written(memSuitUseCounts, static count => count));
        // Three levels: clan id, period, then the ids of the claimed tasks, such as {"12": {"3":
        // [1, 2]}}. The numeric keys become strings here and are parsed again by ById.
        cacheData.setDict("mtci",
            Written(memTaskCompleteIds, static claims => Written(claims, static ids => ids.Cast<object?>().ToList())));
        cacheData.setDict("trial", trial.toCacheData());
        cacheData.setDict("curr", curr.toCacheData());
        cacheData.setDict("donate", donate.toCacheData());
        cacheData.setDict("store", store.toCacheData());
        cacheData.setDict("else", elsewhere);
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        timeObj.targetTime = saved.intValue("tt");
        loadUserDataByDict(saved, "perTask", perTasks, config.perTasks);
        loadUserDataByDict(saved, "memTask", memTasks, config.memTasks);
        trial.reloadData(saved.dictionaryValue("trial"), config.trial);
        curr.reloadData(saved.dictionaryValue("curr"), config);
        donate.reloadData(saved.dictionaryValue("donate"), config.donate);
        store.reloadData(saved.dictionaryValue("store"), config.store);
        memSuitUseCounts = saved.stringIntDictValue("msuc");
        memTaskCompleteIds = ById(saved.dictionaryValue("mtci"), static (clans, clan) =>
            ById(clans.dictionaryValue(clan), static (periods, period) => periods.intListValue(period)));

        (datas, tmpDatas) = (Counts(saved.dictionaryValue("datas")), Counts(saved.dictionaryValue("tmpDatas")));
        // Contributions with a number stay apart in tmpDatas, so that BeginUpload repeats them
        // under the same number. This needs UploadNumber to have been read already. Without a
        // number they go back to the waiting ones: 5 in datas and 3 in tmpDatas become 8.
        if (UploadNumber != 0)
            return;

        // Earlier versions didn't number their uploads.
        foreach (var (key, count) in tmpDatas)
            addCount(key, count);
        // If they stayed, they would count twice, and BeginUpload would return early and leave the
        // number at 0.
        tmpDatas.Clear();
    }

    protected override void updateValue()
    {
        // The setter also computes the level's progress, which needs the configuration; the real
        // total comes with the clan's next record.
        exp = 0;
        perTaskList = perTasks.ById();
        memTaskList = memTasks.ById();
        // The saved clan id already makes him a member, although model is null until the server
        // answers.
        if (hasClan)
            perTaskList.ForEach(static task => task.joinClan());
        Global.Instance.addUpdateTime(this, ClanDataHandler.Instance);
    }

    private static Dictionary<string, object?> Written<TKey, TValue>(Dictionary<TKey, TValue> table, Func<TValue, object?> write)
        where TKey : notnull => table.ToDictionary(static entry => $"{entry.Key}", entry => write(entry.Value));

    private static Dictionary<string, double> Counts(Dictionary<string, object?>? saved) =>
        saved?.Keys.ToDictionary(static key => key, key => saved.doubleValue(key)) ?? [];

    /// <summary>
    /// The reader gets the whole table and the key, so that it can choose the typed accessor; this
    /// also lets calls nest, as for the claimed tasks. A missing table gives an empty one.
    /// </summary>
    private static Dictionary<int, T> ById<T>(Dictionary<string, object?>? saved,
        Func<Dictionary<string, object?>, string, T> read) =>
        saved?.Keys.ToDictionary(static key => ObjectConvert.toInt(key), key => read(saved, key)) ?? [];
}
