namespace Game.Events;

/// <summary>
/// An event whose tasks pay tickets. Its play page takes some of them, its exchange the others, and packs bring more.
/// <see cref="EducationData"/> counts, pays and resets; see EducationData.Tickets.cs.
/// </summary>
public interface ITicketEvent : IPointEvent
{
    TicketTaskData taskData { get; }

    EventExchangeData exchangeData { get; }

    EventPackData packData { get; }

    /// <summary>The tickets that the exchange takes.</summary>
    IReadOnlyList<int> ExchangeTickets { get; }

    /// <summary>The event's name in the statistics.</summary>
    string? StatActName { get; }

    /// <summary>Reports a claimed task to the statistics.</summary>
    /// <param name="held">The player's tickets in five fields: those from the tasks, then those for the exchange.</param>
    void StatTaskClaim(string task, IReadOnlyList<double> held);

    /// <summary>Reports an exchange to the statistics.</summary>
    /// <param name="held">As for <see cref="StatTaskClaim"/>.</param>
    void StatExchange(ExchangeCellConfig cell, int times, IReadOnlyList<double> held);

    /// <summary>How the statistics describe a claimed stage.</summary>
    (string? Text, string Kind) StatOf(TicketTaskStage stage);

    /// <summary>Whether a new day counts what the player has already done of it: his daily tasks, and his login.</summary>
    bool CatchesUpDaily { get; }

    /// <summary>Whether the event's rewards can still be claimed. What was paid for is delivered in any case.</summary>
    bool IsClaimable { get; }

    /// <summary>
    /// Called after each answer about the events' times, before days and weeks are checked. For an event with a rule of its own
    /// for new runs.
    /// </summary>
    void FollowRun(EducationData hub);

    /// <returns>Whether a new day has begun; true once for each.</returns>
    bool NextDay();

    bool NextWeek();

    /// <summary>Called right before a day's reset, for what else begins with the day.</summary>
    void DayBegan(EducationData hub);

    /// <summary>Called right before a claimed task is paid.</summary>
    void TaskClaimed(EducationData hub, TicketTask task);

    /// <summary>Reports that the number of tickets from tasks has changed.</summary>
    void TellCount();
}
