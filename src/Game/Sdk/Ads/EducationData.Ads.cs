namespace Game.State;

/// <summary>Counts finished breaks for tasks, and tells skills that react to them.</summary>
partial class EducationData
{
    /// <summary>Tea breaks since the game was started. Each comes with another saying.</summary>
    internal int CupsServed { get; set; }

    /// <summary>Raised with the scene of the break.</summary>
    public event Action<string>? playAdsSuccAction;

    public bool isNoAds => VipDataHandler.Instance.dataRoot is { } vip && vip.level >= vip.noAdsLevel;

    /// <summary>The player has taken a break, or has the right to skip it.</summary>
    public void playAdsSucc(string adScene)
    {
        statAds();
        playAdsSuccAction?.Invoke(adScene);
    }

    public void KeepBreak(string adScene) => SaveIf(playerData.keptBreaks.Add(adScene), savePlayer);

    /// <returns>Whether there was one.</returns>
    public bool UseBreak(string adScene) => SaveIf(playerData.keptBreaks.Remove(adScene), savePlayer);

    private void statAds()
    {
        statGKGG();
        statDTGKGG(new TaskParameters { cnt2 = 1 });
    }

    public void statGKGG(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.GKGG);

    public void statDTGKGG(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.DTGKGG);
}
