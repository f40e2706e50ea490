namespace Game.Events;

/// <summary>
/// An event whose tasks pay tickets. Its play page takes some of them, its exchange the others, and packs bring more. The hub counts, pays
/// and resets; see EducationData.Tickets.cs.
/// </summary>
public interface ITicketEvent : IPointEvent
{
    TicketTaskData taskData { get; }

    EventExchangeData exchangeData { get; }

    EventPackData packData { get; }

    /// <summary>The tickets that its exchange takes.</summary>
    IReadOnlyList<int> ExchangeTickets { get; }

    /// <summary>How statistics call the event.</summary>
    string? StatActName { get; }

    /// <summary>Tells the statistics of a claimed task.</summary>
    /// <param name="held">His tickets from the tasks, then those for the exchange, in five fields.</param>
    void StatTaskClaim(string task, IReadOnlyList<double> held);

    /// <summary>Tells the statistics of an exchange.</summary>
    /// <param name="held">As above.</param>
    void StatExchange(ExchangeCellConfig cell, int times, IReadOnlyList<double> held);

    /// <summary>What statistics say of a claimed stage.</summary>
    (string? Text, string Kind) StatOf(TicketTaskStage stage);

    /// <summary>A new day begins with what he has already done of it: his daily tasks, and having come.</summary>
    bool CatchesUpDaily { get; }

    /// <summary>Its rewards can still be had; what is paid for is delivered in any case.</summary>
    bool IsClaimable { get; }

    /// <summary>After each answer about the calendar, before days and weeks are looked at: for a run rule of its own.</summary>
    void FollowRun(EducationData hub);

    /// <returns>Whether a new day has begun; true once for each.</returns>
    bool NextDay();

    bool NextWeek();

    /// <summary>Right before a day's reset. For what else begins then.</summary>
    void DayBegan(EducationData hub);

    /// <summary>Right before it is paid.</summary>
    void TaskClaimed(EducationData hub, TicketTask task);

    /// <summary>The tickets of the tasks have become more or fewer.</summary>
    void TellCount();
}
