namespace Game.Data;

/// <summary>Player data that goes on from one status to the next, such as a task that is open, then complete, then claimed.</summary>
public abstract class StatusData<C> : UnitSimpleData<C>
{
    /// <summary>One of the constants that belong to the derived class.</summary>
    public int status { get; protected set; }

    /// <returns>False if it was not at the first status.</returns>
    protected bool Move(int from, int to)
    {
        if (status != from)
            return false;

        status = to;
        return true;
    }

    /// <param name="news">Raised after the change; its argument is this object.</param>
    protected bool Move<T>(int from, int to, Action<T>? news) where T : StatusData<C>
    {
        if (!Move(from, to))
            return false;

        news?.Invoke((T)this);
        return true;
    }
}
