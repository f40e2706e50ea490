namespace Game.State;

/// <summary>Lets the player continue after a defeat.</summary>
public partial class EducationData
{
    public UnlockSystemData? reviveUnlockSystemData => unlockSystemDataRoot.reviveUnlockData;

    public ReviveData reviveData => ReviveDataHandler.Instance.dataRoot;

    /// <summary>The seconds that the player gets if he buys time.</summary>
    public float reviveAddTime => reviveData.config.addTimeCount;

    public void onRevive(ReviveType type)
    {
        reviveData.addReviveCount(type, 1);
        saveRevive();
    }

    public void saveRevive() => addCacheData("revive");

    private void startRevive() => Scope.Listen(reviveUnlockSystemData, it => it.unlockSystemAction += _ => saveRevive());
}
