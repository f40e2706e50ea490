namespace Game.State;

/// <summary>Unlocks the features of the game as the player wins main stages and makes resets.</summary>
partial class EducationData
{
    public UnlockSystemDataRoot unlockSystemDataRoot => UnlockSystemDataHandler.Instance.dataRoot;

    public void saveUnlockSystem() => addCacheData("unlockSystem");

    /// <summary>Unlocks a feature regardless of the player's progress.</summary>
    public void unlockSystem(UnlockSystemData data)
    {
        if (data.unlock())
            saveUnlockSystem();
    }

    /// <summary>After <see cref="startChapter"/>.</summary>
    private void startUnlockSystem()
    {
        if (chapterData is { } main)
            main.updateAction += UnlockSystem_onStageChange;
        resetEndEvent += UnlockSystem_ResetAction;
        UnlockSystem_onStageChange();
        UnlockSystem_ResetAction();
    }

    private void stopUnlockSystem()
    {
        if (chapterData is { } main)
            main.updateAction -= UnlockSystem_onStageChange;
        resetEndEvent -= UnlockSystem_ResetAction;
    }

    private void UnlockSystem_onStageChange()
    {
        var opened = false;
        foreach (var data in unlockSystemDataRoot.dataList)
            opened |= data.unlockByStage(chapterData?.maxStage ?? 0);
        if (opened)
            saveUnlockSystem();
    }

    private void UnlockSystem_ResetAction()
    {
        var opened = false;
        foreach (var data in unlockSystemDataRoot.dataList)
            opened |= data.unlockByReset(resetCount);
        if (opened)
            saveUnlockSystem();
    }
}
