namespace Game.State;

/// <summary>What the player owns of gold, gems and all the rest.</summary>
// TODO: resources - having and spending them
public partial class EducationData
{
    /// <summary>The amount of a resource has changed.</summary>
    public event Action<int>? changeResourceEvent;

    /// <summary>The amount that screens show: what is still flying to its place doesn't count yet.</summary>
    public double resourceShowCount(int id) => shownResources.GetValueOrDefault(id);

    private readonly Dictionary<int, double> shownResources = [];

    internal void SetResource(int id, double amount)
    {
        shownResources[id] = amount;
        changeResourceEvent?.Invoke(id);
    }
}
