namespace Game.Data;

/// <summary>
/// An object that the player got during the game, such as a piece of equipment. Its id is its own, not that of its configuration.
/// </summary>
public class SimpleInstance<A> : UnitSimpleData<A>
{
    /// <summary>Sets id and configuration of a new one, without loading or computing anything.</summary>
    public virtual void reloadDataByIdAndConfig(int id, A config)
    {
        this.config = config;
        this.id = id;
    }
}
