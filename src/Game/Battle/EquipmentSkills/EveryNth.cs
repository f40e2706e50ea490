namespace Game.Battle;

/// <summary>Counts hits, dodges or shots for an effect that happens every so many times.</summary>
public sealed class EveryNth
{
    private int count;

    /// <summary>Adds one. At the <paramref name="nth"/>, starts again from 0 and returns true.</summary>
    public bool Reaches(int nth)
    {
        if (++count < nth)
            return false;

        Reset();
        return true;
    }

    public void Reset() => count = 0;
}
