namespace Game.State;

/// <summary>Special tasks: temporary boosts that the player accepts in the task window.</summary>
partial class EducationData
{
    public SpecTaskDataRoot specTaskDataRoot => SpecTaskDataHandler.Instance.dataRoot;

    /// <summary>Special tasks are unlocked together with the merchant.</summary>
    public UnlockSystemData specTaskUnlockSystemData => unlockSystemDataRoot.daShuData;

    public void unlockSpecTask() => SaveIf(specTaskDataRoot.unlock(chapterData?.maxStage ?? 0), saveSpecTask);

    public void staySpecTask(SpecTaskData task)
    {
        task.stay();
        saveSpecTask();
    }

    public void addSpecTaskAds(SpecTaskData task)
    {
        task.addTimeByAds();
        saveSpecTask();
    }

    /// <summary>Reports what a boost has earned in battle.</summary>
    public void statSpecTask(TaskParameters ps) =>
        SaveIf(specTaskDataRoot.isUnlock && specTaskDataRoot.dataList.Count(task => task.statCount(ps)) > 0, saveSpecTask);

    public void saveSpecTask() => addCacheData("specTask");

    private void startSpecTask() => Scope.OnceUnlocked(specTaskUnlockSystemData, unlockSpecTask);
}
