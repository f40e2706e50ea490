namespace Game.State;

/// <summary>What the tutorial has shown.</summary>
// TODO: tutorial
public partial class EducationData
{
    private readonly HashSet<int> completeGuides = [];

    public void completeGuide(int guideId) => completeGuides.Add(guideId);

    public bool hasCompleteGuide(int guideId) => completeGuides.Contains(guideId);
}
