namespace Game.State;

/// <summary>The hero's leaps over many stages.</summary>
// TODO: breakthroughs
public partial class EducationData
{
    /// <summary>Gets the stage to which he leaps.</summary>
    public event Action<int>? breakthroughStartEvent;

    public void doBreakthroughAction(int aimStage) => breakthroughStartEvent?.Invoke(aimStage);
}
