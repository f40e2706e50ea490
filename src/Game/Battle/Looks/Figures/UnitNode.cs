namespace Game.Battle;

/// <summary>A unit's node, with its figure and its colliders.</summary>
public class UnitNode : CCNode
{
    public const string className = "UnitNode";
    public const string contactClassName = "UnitContactNode";

    /// <summary>The node's unit; null while it waits in the recycler. Then nobody can touch it.</summary>
    public Unit? unit { get; set; }

    /// <summary>Takes a node from the recycler, in the state of a new one, or creates it.</summary>
    /// <param name="template">The name of the recycler's bin.</param>
    internal static T Take<T>(string template, string? newName) where T : UnitNode, new()
    {
        var taken = Spawn<T>(template, newName);
        taken.scale = 1; // its last unit may have looked to the left
        taken.size = Vector2.Zero;
        return taken;
    }
}
