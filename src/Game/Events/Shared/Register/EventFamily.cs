namespace Game.Events;

/// <summary>
/// Puts the events of one folder into the <see cref="EventRegister"/>, which finds every subclass by itself. See docs/events/events.md.
/// </summary>
public abstract class EventFamily
{
    /// <summary>Whether its entries give way to those that another family makes for the same event.</summary>
    public virtual bool IsFallback => false;

    /// <summary>Called once for each <see cref="EducationData"/>. Returns nothing where the module is not loaded.</summary>
    public abstract IEnumerable<EventEntry> Events(EducationData hub);
}

/// <summary>One event in the register, and the ways to it.</summary>
/// <param name="MakeWindow">Receives the tab on which the window opens, or null.</param>
public sealed record EventEntry(IHDData Data, Func<string?, Window> MakeWindow)
{
    /// <summary>Whether the event has a card in the list, and its badge lights the list's button.</summary>
    public bool IsListed { get; init; } = true;

    /// <summary>Whether the event has an <see cref="EventSideButton"/> in the right column, listed in <see cref="SideButtons"/>.</summary>
    public bool HasSideButton { get; init; }

    /// <summary>
    /// For an event that can end for the player before its run does: his time left as text, null once it is over.
    /// </summary>
    public Func<string?>? TimeLeft { get; init; }

    /// <summary>Called when the list opens, and after each answer about the events' times while it is open.</summary>
    public Action? OnListShown { get; init; }
}
