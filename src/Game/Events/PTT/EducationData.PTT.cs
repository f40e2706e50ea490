namespace Game.State;

/// <summary>Ties the arena's themes to their trials, and turns to the theme that the arena's board names.</summary>
partial class EducationData
{
    public void savePTT() => addCacheData("ptt");

    public void viewPTT(PTTData pttData) => SaveIf(pttData.view(), savePTT);

    private void startPTT()
    {
        foreach (var theme in pttDataRoot.dataList)
            theme.trialObj = chapterObjs.GetValueOrDefault(theme.config.trial);
        Scope.Listen(this, it => it.rankGetSuccAction += rankGetSuccActionByPTT);
        reloadPttData(pttDataRoot);
    }

    private void rankGetSuccActionByPTT(RankData data) =>
        SaveIf(data.config.type == RankType.PvpTrial && pttDataRoot.setNextPeriod(data), savePTT);
}
