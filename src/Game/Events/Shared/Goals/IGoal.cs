namespace Game.Events;

/// <summary>
/// A reward that waits for nothing but the player's tap once he has reached it. Until then its badge is lit; if the run ends first, the
/// reward comes by mail.
/// </summary>
public interface IGoal
{
    /// <summary>Whether it is reached and not yet taken.</summary>
    bool IsReady { get; }

    SimpleRewardListConfig Reward { get; }

    /// <summary>Marks it as taken. The caller gives the reward in the same frame.</summary>
    /// <returns>False unless it was ready.</returns>
    bool claim();
}

/// <summary>A goal whose parts belong to different objects.</summary>
public sealed record Goal(Func<bool> Ready, SimpleRewardListConfig Reward, Action Take) : IGoal
{
    public bool IsReady => Ready();

    public bool claim()
    {
        if (!IsReady)
            return false;

        Take();
        return true;
    }
}
