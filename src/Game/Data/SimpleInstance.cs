namespace Game.Data;

/// <summary>
/// Something the player came by during the game, such as a piece of equipment. Its id is its own, not its configuration's.
/// </summary>
public class SimpleInstance<A> : UnitSimpleData<A>
{
    /// <summary>For a new one: nothing is loaded or worked out.</summary>
    public virtual void reloadDataByIdAndConfig(int id, A config)
    {
        this.config = config;
        this.id = id;
    }
}
