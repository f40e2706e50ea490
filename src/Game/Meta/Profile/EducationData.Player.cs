/*
 * Changes the player's profile, announces the change and marks it for saving. Windows and cells
 * call the setters and listen to the events instead of changing PlayerData themselves; the setters
 * end in savePlayer, which also raises the general change event.
 */
namespace Game.State;

/// <summary>The player's profile.</summary>
partial class EducationData
{
    public event Action? changePlayerDataEvent;

    public event Action? changeAvatarEvent;

    public event Action<PlayerAvatarData>? unlockAvatarEvent;

    public PlayerData playerData => PlayerDataHandler.Instance.dataRoot;

    public void unlockAvatar(PlayerAvatarData avatar)
    {
        // A portrait already owned causes no event and no save, so callers need not check first.
        if (!avatar.unlock())
            return;

        unlockAvatarEvent?.Invoke(avatar);
        savePlayer();
    }

    public void setPlayerAvatar(PlayerAvatarData avatar)
    {
        if (playerData.curAvatar == avatar)
            return;

        playerData.setAvatar(avatar);
        // Raised after curAvatar is set, because the listeners take no argument and read the new
        // portrait from playerData.
        changeAvatarEvent?.Invoke();
        savePlayer();
    }

    /// <summary>Whether the reward is a title, portrait or costume that the player owns, so that shops can hide it.</summary>
    public bool isPlayerOwnReward(SimpleRewardConfig reward) => reward.rewardType switch
    {
        SimpleRewardType.Title => playerData.titles.GetValueOrDefault(reward.rewardId) is { unlocked: true },
        SimpleRewardType.Avatar => playerData.avatars.GetValueOrDefault(reward.rewardId) is { unlocked: true },
        SimpleRewardType.Vanity => vanityDataRoot?.getData(reward.rewardId) is { alreadyOwned: true },
        _ => false,
    };

    public void setHadPopRateWindow()
    {
        playerData.hadPopRateWindow = true;
        savePlayer();
    }

    public void setHadPopBindRemindWindow()
    {
        playerData.hadPopBindRemindWindow = true;
        savePlayer();
    }

    public void savePlayer()
    {
        addCacheData("player");
        // Raised with every save, so listeners also hear of unlocks and popup flags.
        changePlayerDataEvent?.Invoke();
    }

    private void startPlayer()
    {
        startPlayerTitle();
        savePlayer();
    }
}
