namespace Game.State;

/// <summary>Other chances after a defeat.</summary>
public partial class EducationData
{
    public UnlockSystemData? reviveUnlockSystemData => unlockSystemDataRoot.reviveUnlockData;

    public ReviveData reviveData => ReviveDataHandler.Instance.dataRoot;

    /// <summary>Seconds that the player gets when he buys time.</summary>
    public float reviveAddTime => reviveData.config.addTimeCount;

    /// <param name="type">One of <see cref="ReviveType"/>.</param>
    public void onRevive(int type)
    {
        reviveData.addReviveCount(type, 1);
        saveRevive();
    }

    public void saveRevive() => addCacheData("revive");

    private void startRevive() => reviveUnlockSystemData?.unlockSystemAction += unlockReviveSystem;

    private void stopRevive() => reviveUnlockSystemData?.unlockSystemAction -= unlockReviveSystem;

    private void unlockReviveSystem(UnlockSystemData unlocked) => saveRevive();
}
