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

    private bool _needSavePack;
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
        _needSavePack = true;
    }

    /// <summary>Saves at once, for when there may be no further frame. The first round fills the pack, the second one writes it.</summary>
    private void SaveNow()
    {
        using var work = SavingWork.Begin();
        lateUpdate(0);
        lateUpdateCacheData();
    }

    /// <summary>
    /// Saves everything before the next call to the server, which may tell it to forget a reward or an order. It is uploaded, too: after a crash
    /// he may go on at another machine.
    /// </summary>
    private void SaveAndUpload()
    {
        using var work = SavingWork.Begin();
        UploadNow();
        WebRequest.SaveBeforeCalls();
    }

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

        // Saving may mark more modules; they are saved in the next frame.
        flushing.AddRange(_saveCacheCounts);
        _saveCacheCounts.Clear();
        if (flushing.Remove("pack"))
            flushing.Add("pack"); // last, or it would reach the disk with a payment and without the goods
        foreach (var module in flushing)
        {
            using var work = SavingWork.Begin(module);
            if (ModuleManager.Instance.moduleDatas.TryGetValue(module, out var handler))
                Guard.Run(handler.SaveCacheData, "saving", module); // the others must reach the disk even if it throws
            else
                Log.WarnOnce($"saving {module}", $"{module} is not saved: module.json does not list it");
        }

        flushing.Clear();
        if (!_needSavePack)
            return;

        savePack();
        _needSavePack = false;
    }
}
