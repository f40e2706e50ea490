namespace Game.Events;

/// <summary>
/// One module of the common events: its tables, its share of the player's data, its page and its badges. A subclass is found by itself
/// and keeps no state; the module's members stand beside it, in its own part of <see cref="HDContentConfig"/> and
/// <see cref="HDContentData"/>. The steps for data run for every content, whether or not its event lists the module.
/// </summary>
public abstract class HDSection
{
    public static IReadOnlyList<HDSection> All { get; } = [.. Subclasses.OneOfEach<HDSection>()];

    /// <summary>One of <see cref="HDModule"/>.</summary>
    public abstract string Module { get; }

    public static HDSection? Of(string module) => All.FirstOrDefault(section => section.Module == module);

    public virtual void Read(HDContentConfig config, Dictionary<string, object?>? parameters) { }

    /// <param name="saved">None for a new player.</param>
    public virtual void Load(HDContentData content, Dictionary<string, object?>? saved) { }

    /// <summary>After loading, once the content has its <c>parent</c>.</summary>
    public virtual void Bind(HDContentData content) { }

    public virtual void Save(HDContentData content) { }

    /// <summary>A new run has chosen the content.</summary>
    public virtual void Reset(HDContentData content, int maxStage) { }

    /// <summary>The spendable or the total points of the current content's event have changed.</summary>
    public virtual void PointsChanged(HDContentData content) { }

    /// <summary>Each second for the current content, while the event is open.</summary>
    /// <returns>Whether there is something to save.</returns>
    public virtual bool Tick(HDContentData content, int ntpTime) => false;

    /// <summary>The event's <c>chapterStage</c> was set or loaded.</summary>
    public virtual void StageChanged(HDData data) { }

    /// <summary>With the hub. Listen through <paramref name="scope"/>.</summary>
    public virtual void Start(EducationData hub, Scope scope) { }

    /// <summary>A source sentence when he has points for all that is left, so that no more are sold; else none.</summary>
    public virtual string? WhyNoMorePoints(HDContentData content) => null;

    /// <summary>The key of its tab's badge. It hangs under the content's by itself.</summary>
    public virtual string TabKey(HDContentData content) => $"{content.redPointKey}{char.ToUpperInvariant(Module[0])}{Module[1..]}Tab";

    /// <summary>For the current content of an event that lists the module; anew with each run.</summary>
    public virtual void Watch(HDBadges badges, HDContentData content) { }

    /// <summary>Its page in the event's window; none for a module without one.</summary>
    public virtual EventPage? MakePage(HDData data) => null;

    /// <summary>The item of that name in the event's own package, if it has one.</summary>
    protected static EventPage? PageNamed(HDData data, string item) =>
        UIPackages.HasItem(data.appearance.packageName, item) ? UIPackages.Create(data.appearance.packageName, item) as EventPage : null;
}
