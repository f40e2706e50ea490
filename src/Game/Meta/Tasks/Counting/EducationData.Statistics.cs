/*
 * Turns actions of the player into reports for whoever listens to statAction. The short stat
 * methods each choose a TaskType and pass through statTaskParameters, which completes the
 * parameters and raises the event at once. Play time is reported from here too: updateZXSC adds up
 * frame time and sends a report for each minute. Beside this, the code keeps the highest stage per
 * module, saved by statisticSavePlayerMaxStage and read back by statisticGetPlayerMaxStage.
 */
namespace Game.State;

/// <summary>Reports what the player does, so that tasks, passes and events can count it.</summary>
partial class EducationData
{
    /// <summary>
    /// Seconds between two reports of play time.
    /// </summary>
    private const float _taskDelay = 60;

    /// <summary>
    /// Unscaled seconds since the last report of play time; below _taskDelay between calls of
    /// updateZXSC.
    /// </summary>
    private float _currentTaskDelay;

    /// <summary>
    /// Listeners run before the stat method returns. A report raised while nobody listens is not
    /// kept for later.
    /// </summary>
    public event Action<TaskParameters>? statAction;

    /// <summary>
    /// Read anew from the handler on each use, and possibly null, so callers here use ?. on it.
    /// </summary>
    public StatisticData? statisticData => StatisticDataHandler.Instance.dataRoot;

    /// <summary>Raises <see cref="statAction"/> for something that the player did. Without parameters it counts once.</summary>
    /// <param name="type">One of <see cref="TaskType"/>.</param>
    public void statTaskParameters(TaskParameters? ps, int type) => statAction?.Invoke(TaskParameters.GetPs(ps, type));

    /// <summary>
    /// This and the next methods differ only in the type they set. Null gives a new report with cnt
    /// 1 and cnt2 0. A given object is not copied: GetPs writes the type into it, so using one
    /// object for two reports changes the type that a listener still holding it sees.
    /// </summary>
    public void statXL(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.XL);
    public void statFB(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.FB);
    public void statST(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.ST);
    public void statLW(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.LW);
    public void statCQBX(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.CQBX);
    public void statTG(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.TG);
    public void statSYBS(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.SYBS);
    public void statMRDL(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.MRDL);
    public void statJBBOSS(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.JBBOSS);
    public void statTGGQ(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.TGGQ);
    public void statCFBJ(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.CFBJ);
    public void statJSXG(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.JSXG);
    public void statCGSB(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.CGSB);
    public void statTGFB(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.TGFB);
    public void statHDZB(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.HDZB);
    public void statHD3XYSZB(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.HD3XYSZB);
    public void statHDJB(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.HDJB);
    public void statDTLW(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.DTLW);
    public void statDTHDJB(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.DTHDJB);
    public void statDTCQBX(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.DTCQBX);
    public void statMRRW(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.MRRW);
    public void statMZRW(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.MZRW);
    public void statSYJB(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.SYJB);
    public void statZZGJSG(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.ZZGJSG);
    public void statCZMPMJ(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.CZMPMJ);
    public void statDSGW(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.DSGW);
    public void statPVPFS(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.PVPFS);
    public void statPVP(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.PVP);
    public void statDTDSGW(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.DTDSGW);
    public void statDTPVP(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.DTPVP);
    public void statHCZBHCL(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.HCZBHCL);
    public void statSPFB(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.SPFB);
    public void statYL(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.YL);
    public void statSJTZ(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.SJTZ);
    public void statSPHCZB(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.SPHCZB);
    public void statSPHCWQ(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.SPHCWQ);
    public void statSPHCFJ(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.SPHCFJ);
    public void statTGMAX(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.TGMAX);

    /// <summary>Reports that the player has logged in today.</summary>
    public void statDTMRDL() => statTaskParameters(new TaskParameters { cnt2 = 1 }, TaskType.DTMRDL);

    /// <summary>Reports another minute of play.</summary>
    public void statDTZXSC() => statTaskParameters(new TaskParameters { cnt2 = 1 }, TaskType.DTZXSC);

    /// <summary>
    /// The player's highest stage when an event or mode began, so that its rewards stay the same until it ends. Without a module,
    /// the present one.
    /// </summary>
    public int statisticGetPlayerMaxStage(string? module)
    {
        // Comparing with true also covers a null statisticData, which then counts as nothing
        // saved. If 40 was saved for the module and the player is now at 55, the result is 40.
        if (module != null && statisticData?.tryGetPlayerMaxStage(module, out var stage) == true)
            return stage;

        // Null or an empty module asks for the present stage on purpose and is not logged. A named
        // module without a saved stage is logged, and the call still goes on with the present one.
        if (!string.IsNullOrEmpty(module))
            Log.Error($"statisticGetPlayerMaxStage: 此module \"{module}\" 没有进行过关卡进度保存。将使用当前最新值。");
        // 0 while there is no chapter data.
        return chapterData?.maxStage ?? 0;
    }

    /// <summary>
    /// Call it when the event or mode begins, before its rewards are worked out; until then the
    /// reading method logs an error and its result moves with the player's progress.
    /// </summary>
    public void statisticSavePlayerMaxStage(string module)
    {
        statisticData?.setPlayerMaxStage(module, chapterData?.maxStage ?? 0);
        // Setting the stage and handing the statistics over for saving are separate steps, so code
        // that changes the statistics elsewhere has to call saveStatistic as well.
        saveStatistic();
    }

    public void saveStatistic() => addCacheData("statistic");

    /// <summary>
    /// Meant to run once per frame: each call adds a whole frame's time, so a second call in the
    /// same frame would count that time twice.
    /// </summary>
    private void updateZXSC()
    {
        // Unscaled time keeps the minute a real one when the game's speed changes.
        _currentTaskDelay += Time.UnscaledDelta;
        // Exactly 60 is enough for a report.
        if (_currentTaskDelay < _taskDelay)
            return;

        // Cleared before the report, so an exception in a listener can't cause a new report on
        // every frame. The rest is dropped: 59.9 plus a frame of 0.2 gives one report and starts
        // again from 0, not from 0.1.
        _currentTaskDelay = 0;
        statDTZXSC();
    }
}
