namespace Game.Events;

/// <summary>All live events of the player, whatever their family.</summary>
public sealed class EventRegister
{
    /// <summary>The number of side buttons for which the right column has room.</summary>
    private const int MostSideButtons = 2;

    private const int BehindOpenOnes = 10_000;

    private static readonly EventFamily[] Families = [.. Subclasses.OneOfEach<EventFamily>().OrderBy(static family => family.IsFallback)];

    private readonly EducationData hub;

    public EventRegister(EducationData hub) : this(hub, Families.SelectMany(family => family.Events(hub))) { }

    internal EventRegister(EducationData hub, IEnumerable<EventEntry> entries)
    {
        this.hub = hub;
        All = [.. entries.DistinctBy(static entry => entry.Data)];
        WithTasks = [.. All.Select(static entry => entry.Data).OfType<ITaskEvent>()];
        WithTickets = [.. All.Select(static entry => entry.Data).OfType<ITicketEvent>()];
    }

    public IReadOnlyList<EventEntry> All { get; }

    public ITaskEvent[] WithTasks { get; }

    public ITicketEvent[] WithTickets { get; }

    /// <summary>The cards of the list: open events, then the rest, the next ones first.</summary>
    public IEnumerable<EventEntry> Listed =>
        All.Where(HasCard).OrderBy(static entry => OpensAt(entry.Data))
            .ThenBy(static entry => getHDOrder(entry.Data)).ThenBy(static entry => entry.Data.openData?.id);

    /// <summary>
    /// The events whose side button is shown. One that is missing from the list comes first, as there is no other way to it.
    /// </summary>
    public IEnumerable<EventEntry> AtTheSide =>
        All.Where(static entry => entry.HasSideButton && entry.Data.isOpen).OrderBy(static entry => entry.IsListed).Take(MostSideButtons);

    public static int getHDOrder(IHDData data) => data.order + (data.isOpen ? 0 : BehindOpenOnes);

    public bool HasCard(EventEntry entry) => entry.IsListed && entry.Data.display && hub.isHdVisible(entry.Data);

    public EventEntry? Of(IHDData data) => All.FirstOrDefault(entry => entry.Data == data);

    /// <param name="openId">An id in open.json.</param>
    public EventEntry? InWindow(int openId) => All.FirstOrDefault(entry => entry.Data.openData?.id == openId);

    public EventEntry? OfChannel(string? channel) => All.FirstOrDefault(entry => entry.Data.channel == channel);

    /// <param name="resource">The event's points, as lists of rewards name them.</param>
    public ITaskEvent? OfPoint(int resource) => Array.Find(WithTasks, data => data.resourceType == resource);

    /// <summary>Whether an open event takes these points or tickets.</summary>
    public bool Takes(int resource) => All.Any(entry => entry.Data is IPointEvent { isOpen: true } data
        && (data.resourceType == resource || data is ITicketEvent tickets && tickets.ExchangeTickets.Contains(resource)));

    private static int OpensAt(IHDData data) =>
        data.isOpen ? 0 : data.openData?.model?.NextBeginTime is > 0 and var next ? next : int.MaxValue;
}
