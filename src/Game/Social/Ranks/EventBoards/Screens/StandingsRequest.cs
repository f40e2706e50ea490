namespace Game.Social;

/// <summary>Requests the standings of a visible board, and repeats a failed request up to twice.</summary>
/// <param name="ask">Sends the call. Pass its answer to <see cref="Succeed"/> or <see cref="Fail"/>.</param>
public sealed class StandingsRequest(Action ask)
{
    private const int Most = 3;

    private int count;

    /// <summary>Whether the answer is awaited.</summary>
    public bool IsOut { get; private set; }

    public void Start()
    {
        if (IsOut)
            return;

        count = 0;
        Ask();
    }

    public void Succeed() => IsOut = false;

    public void Fail()
    {
        if (count < Most)
            Ask();
        else
            IsOut = false;
    }

    private void Ask()
    {
        (count, IsOut) = (count + 1, true);
        ask();
    }
}
