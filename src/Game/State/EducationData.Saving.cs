using System.Text;

namespace Game.State;

/// <summary>
/// Saving. Features mark a module as changed, as often as they like; it is written once, at the end of the frame.
/// </summary>
partial class EducationData
{
    private readonly List<string> flushing = [];

    /// <summary>The changed modules.</summary>
    private readonly HashSet<string> _saveCacheCounts = [];

    private bool _needStopSaveCache;

    public AccountData? accountData => AccountDataHandler.Instance.dataRoot;

    /// <summary>Does nothing before a player is logged in.</summary>
    public void addCacheData(string module)
    {
        if (!string.IsNullOrEmpty(accountData?.userId))
            _saveCacheCounts.Add(module);
    }

    /// <summary>Saves a module if the step has changed it: <c>SaveIf(sticker.view(), saveSticker)</c>.</summary>
    /// <returns>Whether it has.</returns>
    private static bool SaveIf(bool changed, Action save)
    {
        if (changed)
            save();
        return changed;
    }

    /// <summary>Drops all marks when the player changes: nothing of the old one may be saved any more.</summary>
    public void clearSaveCache()
    {
        var names = new StringBuilder("clearSaveCache:");
        foreach (var module in _saveCacheCounts)
            names.Append(module).Append(',');
        if (_saveCacheCounts.Count > 0)
            Log.Error(names.ToString());

        _saveCacheCounts.Clear();
        _saveRecordCacheCount = 0;
        _needStopSaveCache = true;
    }

    /// <summary>Adds the table of a module to the upload.</summary>
    public void Value_PackAction(string key, string str)
    {
        if (_needStopSaveCache)
            return; // it would go into the next player's game

        pack(key, str);
        savePack();
    }

    /// <summary>Saves at once, for when there may be no further frame.</summary>
    private void SaveNow() => lateUpdate(0);

    /// <summary>
    /// Saves everything before the next call to the server, so that the game knows of it after a crash. It is uploaded, too: he may go on at another
    /// machine. The call doesn't wait for that; see <see cref="CallOnceUploaded"/>.
    /// </summary>
    private void SaveAndUpload()
    {
        using var work = SavingWork.Begin();
        UploadNow();
        WebRequest.SaveBeforeCalls();
    }

    /// <summary>
    /// Makes a call with which the server forgets a reward, but not before it has the game with that reward: he may go on at another machine.
    /// If the upload fails, nothing is called, and the caller tries again later.
    /// </summary>
    private void CallOnceUploaded(Action call) => UploadNow(arrived =>
    {
        if (arrived)
            call();
    });

    private void StartSaving()
    {
        _saveCacheCounts.Clear();
        _needStopSaveCache = false;
        _saveRecordCacheCount = 0;
    }

    private void lateUpdateCacheData()
    {
        if (_needStopSaveCache)
            return;

        var packs = _saveCacheCounts.Remove("pack");
        flushing.AddRange(_saveCacheCounts);
        _saveCacheCounts.Clear();
        flushing.ForEach(SaveModule);
        flushing.Clear();

        // Last, with what the others have just given it for the server. Otherwise it would reach the disk with a payment and without the goods.
        if (_saveCacheCounts.Remove("pack") || packs)
            SaveModule("pack");
    }

    private static void SaveModule(string module)
    {
        using var work = SavingWork.Begin(module);
        if (ModuleManager.Instance.moduleDatas.TryGetValue(module, out var handler))
            Guard.Run(handler.SaveCacheData, "saving", module); // the others must reach the disk even if it throws
        else
            Log.WarnOnce($"saving {module}", $"{module} is not saved: module.json does not list it");
    }
}
