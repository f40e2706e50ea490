namespace Game.State;

/// <summary>The groups of trials in the menu, each with those that can be entered now.</summary>
partial class EducationData
{
    /// <summary>Raised when the trials of a group have changed.</summary>
    public event Action<TrialModuleObject>? changeChapterObjEvent;

    /// <summary>The arena.</summary>
    public TrialModuleObject trialModuleObject1 { get; set; } = null!;

    public TrialModuleObject trialModuleObject2 { get; set; } = null!;

    /// <summary>The mystery trials that the player has found, the latest first.</summary>
    public TrialModuleObject trialModuleObject3 { get; set; } = null!;

    /// <summary>The chip trials.</summary>
    public TrialModuleObject trialModuleObject4 { get; set; } = null!;

    public List<TrialModuleObject> trialNormalModuleList { get; private set; } = [];

    public List<TrialModuleObject> trialMysteryModuleList { get; private set; } = [];

    public List<SimpleChapterObject> normalTrialList { get; private set; } = [];

    public List<TrialDataRoot> trialDataRoots { get; private set; } = [];

    public TrialDataRoot goldTrialDataRoot => Trial1DataHandler.Instance.dataRoot;

    public TrialDataRoot ironTrialDataRoot => Trial4DataHandler.Instance.dataRoot;

    public PTTDataRoot pttDataRoot => PTTDataHandler.Instance.dataRoot;

    /// <summary>The trial of the arena's current theme; null between two themes.</summary>
    public SimpleChapterObject? pttTrialObj => pttDataRoot.currData?.trialObj;

    public TrialDataRoot? pvpTrialDataRoot => pttTrialObj?.dataRoot as TrialDataRoot;

    /// <summary>Whether an arena is that of the current theme. Only there do runs score.</summary>
    public bool IsCurrentArena(TrialDataRoot arena) => trialModuleObject1.trialList.Exists(trial => trial.dataRoot == arena);

    public void addTrialObj(TrialModuleObject moduleObj, string module)
    {
        if (getChapterObj(module) is not { } trial || moduleObj.trialList.Contains(trial))
            return;

        moduleObj.trialList.Insert(0, trial);
        changeChapterObjEvent?.Invoke(moduleObj);
    }

    public void removeTrialObj(TrialModuleObject moduleObj, string module)
    {
        if (getChapterObj(module) is not { } trial)
            return;

        moduleObj.trialList.Remove(trial);
        changeChapterObjEvent?.Invoke(moduleObj);
    }

    /// <summary>Called when a mystery has opened: sets its trial to the stages for that equipment.</summary>
    public void addTrialObjByMystery(MysteryData mysteryData)
    {
        if (getChapterObj(mysteryData.trial)?.dataRoot is not TrialDataRoot root)
            return;

        root.mysteryData = mysteryData;
        if (AimAtMystery(root))
            addTrialObj(trialModuleObject3, mysteryData.trial);
    }

    public void removeTrialObjByMystery(MysteryData mysteryData) => removeTrialObj(trialModuleObject3, mysteryData.trial);

    /// <summary>Sets a mystery trial to the stages for its equipment.</summary>
    /// <returns>False for unknown equipment.</returns>
    public bool AimAtMystery(TrialDataRoot root)
    {
        if (equipmentConfigRoot.getConfig(root.equipment) is not { } equipment)
        {
            Log.Error($"神秘试炼找不到装备{root.equipment}");
            return false;
        }

        root.config.reloadStageByReward(root.weaponType ?? "", equipment);
        return true;
    }

    /// <summary>Sorts unlocked trials to the front. Those that are closed today are left out, except the forges, which show a countdown.</summary>
    public void reloadNormalTrialObj()
    {
        var list = trialModuleObject2.trialList;
        var awaited = Scope.Fresh(list); // no longer waits for the trials of the last list
        list.Clear();
        var today = normalTrialList.FindAll(static trial =>
            trial.dataRoot is TrialDataRoot root && (root.isOpen || TrialKey.isMaterialTrial(root.trialKey)));
        list.AddRange(today.Where(static trial => trial.unlockData?.isUnlock != false));
        foreach (var trial in today)
        {
            if (trial.unlockData is not { isUnlock: false } unlock)
                continue;

            list.Add(trial);
            awaited.Listen(unlock, it => it.unlockSystemAction += onNormalTrialUnlock);
        }

        changeChapterObjEvent?.Invoke(trialModuleObject2);
    }

    public void reloadPttData(PTTDataRoot dataRoot)
    {
        if (dataRoot.currData?.trialObj is not { } trial)
            return;

        trialModuleObject1.trialList.Clear();
        trialModuleObject1.trialList.Add(trial);
        if (EnvUtils.IsPreview())
            trialModuleObject1.trialList.AddRange([trial14Obj, trial15Obj, trial16Obj, trial17Obj]);
        changeChapterObjEvent?.Invoke(trialModuleObject1);
    }

    private void MakeTrialModules()
    {
        trialModuleObject1 = new(TrialModuleObject.Arena, "特殊试炼", Energy.PvpTrial, Resource.PvpTrialEnergy);
        trialModuleObject2 = new(TrialModuleObject.Normal, "普通试炼", Energy.Trial, Resource.TrialEnergy);
        normalTrialList = [trial1Obj, trial3Obj, trial4Obj, trial5Obj, trial6Obj, trial7Obj, trial8Obj, trial9Obj];
        reloadNormalTrialObj();
        trialModuleObject3 = new(TrialModuleObject.Mysteries, "神秘试炼", Energy.Trial, Resource.TrialEnergy);
        trialModuleObject4 = new(TrialModuleObject.Chips, "碎片试炼", Energy.ChipTrial, Resource.ChipTrialEnergy);
        trialModuleObject4.trialList.AddRange([trial18Obj, trial19Obj, trial20Obj, trial21Obj]);
        trialNormalModuleList = [trialModuleObject1, trialModuleObject4, trialModuleObject2];
        trialMysteryModuleList = [trialModuleObject3];
        trialDataRoots =
        [
            .. from pair in chapterObjs
                where pair.Key is >= ChapterMode.Trial1 and <= ChapterMode.Trial23
                select (TrialDataRoot)pair.Value.dataRoot,
        ];
    }

    private void onNormalTrialUnlock(UnlockSystemData unlocked)
    {
        reloadNormalTrialObj();
        updateTrialEnergyLimit();
    }
}
