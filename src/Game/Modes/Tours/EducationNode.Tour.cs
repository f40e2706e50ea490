namespace EducationUI;

/// <summary>Tells the parts of the board which cell is being shown.</summary>
public partial class EducationNode
{
    public event Action<TourData>? tourRewardAction;

    public void triggerTourReward(TourData tourData) => tourRewardAction?.Invoke(tourData);
}
