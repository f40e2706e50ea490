namespace Game.Battle;

/// <summary>What is seen of a unit, and what others touch.</summary>
public class UnitNode : CCNode
{
    public const string className = "UnitNode";
    public const string contactClassName = "UnitContactNode";

    /// <summary>None before and after its time with a unit; nobody can touch it then.</summary>
    public Unit? unit { get; set; }

    /// <summary>A used or new node of that kind, standing as a new one would.</summary>
    /// <param name="template">The recycler's bin.</param>
    internal static T Take<T>(string template, string? newName) where T : UnitNode, new()
    {
        var taken = Spawn<T>(template, newName);
        taken.scale = 1; // its last unit may have looked to the left
        taken.size = Vector2.Zero;
        return taken;
    }
}
