namespace EducationUI;

/// <summary>When the player comes back: shows his offline gains and moves the hero on to a later stage.</summary>
public partial class EducationNode
{
    /// <summary>Seconds of absence after which the hero moves on.</summary>
    private const int ShortestAbsence = 300;

    private const int SecondsPerOfflineStage = 60;

    private void startOffline()
    {
        if (mainData.unlockSystemDataRoot.offlineUnlockData.isUnlock && NTPManager.Instance.isEffective
            && mainData.IdleTime >= OfflineRewardWindow.WorthShowing)
            PopupManager.Instance.AddPopupOption(PopupNodeOption.OfflineWindow);
        Scope.Listen(mainData, it => it.updateOfflineStageEvent += updateOfflineStage);
    }

    private void updateOfflineStage()
    {
        var lastSeen = mainData.offlineData.lastOfflineTime;
        if (!NTPManager.Instance.isEffective || lastSeen <= 0 || battleObject == null || mainData.chapterData is not { } chapter)
            return;

        var away = Math.Min(NTPManager.Instance.time - lastSeen, mainData.MaxIdleTime);
        if (away <= ShortestAbsence)
            return;

        var stage = Math.Min(chapter.maxStage, chapter.stage + (int)(away / mainData.getOfflineTimeByStage(SecondsPerOfflineStage)));
        if (stage > chapter.stage)
            battleObject.changeStageByOffline(stage);
        mainData.updateOfflineStageTime();
    }
}
