namespace Game.Social;

/// <summary>Asks for the standings of a board that is on the screen, and up to twice again if that fails.</summary>
/// <param name="ask">Sends the call. Its answer comes to <see cref="Succeed"/> or <see cref="Fail"/>.</param>
public sealed class StandingsRequest(Action ask)
{
    private const int Most = 3;

    private int count;

    /// <summary>No answer has come yet.</summary>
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
