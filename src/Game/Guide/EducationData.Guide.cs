namespace Game.State;

/// <summary>The progress of the tutorial.</summary>
public partial class EducationData
{
    public GuideDataRoot guideDataRoot => GuideDataHandler.Instance.dataRoot;

    public void saveGuide() => addCacheData("guide");

    public void completeGuide(int guideId)
    {
        guideDataRoot?.getData(guideId)?.complete();
        saveGuide();
    }

    public void resetGuide(int guideId)
    {
        guideDataRoot.getData(guideId)?.reset();
        saveGuide();
    }

    /// <summary>A guide that does not exist counts as complete.</summary>
    public bool hasCompleteGuide(int guideId) => guideDataRoot?.getData(guideId)?.hasComplete != false;

    private void startGuide()
    {
        guideDataRoot?.dataList.ForEach(guide => Scope.Listen(guide, it => it.saveGuideAction += saveGuide));
        Scope.Defer(static () => GuideDataHandler.Instance.currentGuideData?.Leave());
    }
}
