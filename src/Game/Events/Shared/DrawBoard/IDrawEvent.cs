namespace Game.Events;

/// <summary>An event whose tickets open the slots of a board. See docs/events/ticket-events.md.</summary>
public interface IDrawEvent : ITicketEvent
{
    IDrawBoard Board { get; }

    /// <summary>Reports a draw to the statistics.</summary>
    /// <param name="held">How many tickets the player has: those for the board, then those for the exchange.</param>
    void StatDraw(SimpleRewardListConfig prizes, IReadOnlyList<double> held) { }
}

/// <summary>A number of slots, each with a prize. Once all are open, the board is dealt anew.</summary>
public interface IDrawBoard
{
    /// <summary>For each slot in its order, whether its prize was drawn.</summary>
    IReadOnlyList<bool> Drawn { get; }

    /// <summary>The number of boards that the player has emptied in this run.</summary>
    int totalDrawRounds { get; }

    /// <summary>Rewards for numbers of emptied boards, ascending.</summary>
    IReadOnlyList<IDrawMilestone> Milestones { get; }

    IReadOnlyList<DrawRate> Rates { get; }

    /// <summary>Whether the draw is shown at once, without the hopping light.</summary>
    bool skipAnimation { get; set; }

    SimpleRewardListConfig PrizeOf(int slot);

    /// <summary>Marks the slot as drawn.</summary>
    void Open(int slot);

    /// <summary>Counts the empty board, which may reach milestones, and deals the next one.</summary>
    void NextRound();
}

/// <summary>A reward for a number of emptied boards.</summary>
public interface IDrawMilestone : IMilestone, IGoal
{
    bool IGoal.IsReady => state == MilestoneState.Claimable;

    SimpleRewardListConfig IGoal.Reward => reward;
}

/// <summary>One kind of prize on a board.</summary>
/// <param name="Title">Source text that is translated when shown.</param>
/// <param name="Chance">The chance that a draw brings a prize of this kind, from 0 to 1.</param>
public sealed record DrawRate(string Title, double Chance, IReadOnlyList<SimpleRewardListConfig> Prizes);
