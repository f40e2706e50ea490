namespace Game.Meta.Tasks;

/// <summary>Something that the player did and that tasks may count.</summary>
// TODO: tasks - the time of day, and what other kinds need to know
public class TaskParameters(double cnt = 1)
{
    public double cnt { get; set; } = cnt;

    public double cnt2 { get; set; }

    /// <summary>The resource that was got.</summary>
    public int resourceType { get; set; }

    public int trial { get; set; }
}
