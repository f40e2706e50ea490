namespace Game.Meta;

/// <summary>What the player has of something in the table of objects.</summary>
public interface IObject
{
    ObjectConfig? objectConfig { get; }
}
