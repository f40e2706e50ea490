namespace Game.Events;

/// <summary>An event whose tickets open the slots of a board. See docs/ticket-events.md.</summary>
public interface IDrawEvent : ITicketEvent
{
    IDrawBoard Board { get; }

    /// <summary>Tells the statistics of a draw.</summary>
    /// <param name="held">His tickets from the tasks, then those for the exchange.</param>
    void StatDraw(SimpleRewardListConfig prizes, IReadOnlyList<double> held) { }
}

/// <summary>A number of slots, each with a prize. Once all are open, the board is dealt anew.</summary>
public interface IDrawBoard
{
    /// <summary>For each slot in its order, whether its prize was drawn.</summary>
    IReadOnlyList<bool> Drawn { get; }

    /// <summary>How many boards he has emptied in this run.</summary>
    int totalDrawRounds { get; }

    /// <summary>Rewards for numbers of emptied boards, ascending.</summary>
    IReadOnlyList<IDrawMilestone> Milestones { get; }

    IReadOnlyList<DrawRate> Rates { get; }

    /// <summary>The player does not want to see the light hop.</summary>
    bool skipAnimation { get; set; }

    SimpleRewardListConfig PrizeOf(int slot);

    /// <summary>Marks the slot as drawn.</summary>
    void Open(int slot);

    /// <summary>Counts the empty board, which may reach milestones, and deals the next one.</summary>
    void NextRound();
}

/// <summary>A reward for a number of emptied boards.</summary>
public interface IDrawMilestone : IMilestone
{
    /// <returns>What it pays; none unless it was reached and not claimed yet.</returns>
    SimpleRewardListConfig? claim();
}

/// <summary>One kind of prize on a board.</summary>
/// <param name="Title">A source sentence.</param>
/// <param name="Chance">That a draw brings one of this kind, from 0 to 1.</param>
public sealed record DrawRate(string Title, double Chance, IReadOnlyList<SimpleRewardListConfig> Prizes);
