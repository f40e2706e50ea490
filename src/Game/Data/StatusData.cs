namespace Game.Data;

/// <summary>Player data that goes on from one status to the next, such as a task that is open, then complete, then claimed.</summary>
public abstract class StatusData<C, S> : UnitSimpleData<C> where S : struct
{
    public S status { get; protected set; }

    /// <returns>False if it was not at the first status.</returns>
    protected bool Move(S from, S to)
    {
        if (!EqualityComparer<S>.Default.Equals(status, from))
            return false;

        status = to;
        return true;
    }

    /// <param name="news">Raised after the change; its argument is this object.</param>
    protected bool Move<T>(S from, S to, Action<T>? news) where T : StatusData<C, S>
    {
        if (!Move(from, to))
            return false;

        news?.Invoke((T)this);
        return true;
    }
}
