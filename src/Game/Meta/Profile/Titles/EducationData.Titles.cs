using Messages;

namespace Game.State;

/// <summary>Gives titles to the player and lets him wear one.</summary>
partial class EducationData
{
    /// <summary>Raised when the player wears another title or none.</summary>
    public event Action? changeTitleEvent;

    /// <summary>Raised when the player has got a title, or its time is up.</summary>
    public event Action<PlayerTitleData>? titleUnlockChangeEvent;

    /// <summary>Gives a title. A player who wears none puts it on.</summary>
    /// <param name="time">Seconds, or <see cref="PlayerTitleData.ForEver"/>.</param>
    public void unlockTitle(PlayerTitleData title, int time)
    {
        var changed = title.unlock(time);
        if (playerData.curTitle == null)
            setPlayerTitle(title);
        if (changed)
            savePlayer();
    }

    /// <param name="count">Minutes, or <see cref="PlayerTitleData.ForEver"/>.</param>
    public void unlockTitleByReward(PlayerTitleData title, int count) =>
        unlockTitle(title, count == PlayerTitleData.ForEver ? count : count * PlayerTitleData.TimeUnit);

    public void setPlayerTitle(PlayerTitleData? title)
    {
        if (playerData.curTitle == title)
            return;

        playerData.setTitle(title);
        changeTitleEvent?.Invoke();
        savePlayer();
    }

    /// <summary>Another player's title; null if its time is up.</summary>
    public PlayerTitleData? getTitleDataByRankModel(int titleId, int titleTargetTime) =>
        titleTargetTime != PlayerTitleData.ForEver && titleTargetTime < NTPManager.Instance.time
            ? null
            : playerData.titles.GetValueOrDefault(titleId);

    public PlayerTitleData? getTitleDataByRankModel(RankGetUserModel user) =>
        getTitleDataByRankModel(user.TitleId, user.TitleTargetTime);

    private void startPlayerTitle()
    {
        foreach (var title in playerData.titleList)
            Scope.Listen(title, it => it.unlockStatusChangeEvent += onTitleUnlockChange);
        if (playerData.curTitle is { } worn) // the title may have ended before anything listened
            onTitleUnlockChange(worn);
    }

    private void onTitleUnlockChange(PlayerTitleData title)
    {
        if (!title.unlocked && title == playerData.curTitle)
            setPlayerTitle(null);
        titleUnlockChangeEvent?.Invoke(title);
    }
}
