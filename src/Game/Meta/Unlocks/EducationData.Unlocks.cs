namespace Game.State;

/// <summary>Unlocks the features of the game as the player wins main stages and makes resets.</summary>
partial class EducationData
{
    public UnlockSystemDataRoot unlockSystemDataRoot => UnlockSystemDataHandler.Instance.dataRoot;

    public void saveUnlockSystem() => addCacheData("unlockSystem");

    /// <summary>Unlocks a feature regardless of the player's progress.</summary>
    public void unlockSystem(UnlockSystemData data) => SaveIf(data.unlock(), saveUnlockSystem);

    /// <summary>After <see cref="startChapter"/>.</summary>
    private void startUnlockSystem()
    {
        Scope.Listen(chapterData, it => it.updateAction += UnlockSystem_onStageChange);
        Scope.Listen(this, it => it.resetEndEvent += UnlockSystem_ResetAction);
        UnlockSystem_onStageChange();
        UnlockSystem_ResetAction();
    }

    private void UnlockSystem_onStageChange() =>
        SaveIf(unlockSystemDataRoot.dataList.Count(data => data.unlockByStage(chapterData?.maxStage ?? 0)) > 0, saveUnlockSystem);

    private void UnlockSystem_ResetAction() =>
        SaveIf(unlockSystemDataRoot.dataList.Count(data => data.unlockByReset(resetCount)) > 0, saveUnlockSystem);
}
