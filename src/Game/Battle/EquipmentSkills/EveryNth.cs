namespace Game.Battle;

/// <summary>Counts hits, dodges or shots for something that happens every so many times.</summary>
public sealed class EveryNth
{
    private int count;

    /// <summary>Counts one more. At the <paramref name="nth"/> it says yes and begins anew.</summary>
    public bool Reaches(int nth)
    {
        if (++count < nth)
            return false;

        Reset();
        return true;
    }

    public void Reset() => count = 0;
}
