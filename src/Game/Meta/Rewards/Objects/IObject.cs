namespace Game.Meta;

/// <summary>The player's data of something that is listed in the object table.</summary>
public interface IObject
{
    ObjectConfig? objectConfig { get; }
}
