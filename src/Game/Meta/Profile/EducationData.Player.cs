namespace Game.State;

/// <summary>The player's profile.</summary>
partial class EducationData
{
    public event Action? changePlayerDataEvent;

    public PlayerData playerData => PlayerDataHandler.Instance.dataRoot;

    public void setHadPopBindRemindWindow()
    {
        playerData.hadPopBindRemindWindow = true;
        savePlayer();
    }

    public void savePlayer()
    {
        addCacheData("player");
        changePlayerDataEvent?.Invoke();
    }

    private void clearPlayerEvents() => changePlayerDataEvent = null;
}
