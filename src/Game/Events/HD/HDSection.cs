namespace Game.Events;

/// <summary>
/// One module of the common events: its tables, its part of the player's data, its page and its badges. Subclasses are found
/// automatically and keep no state: a module's members are in its own part of <see cref="HDContentConfig"/> and
/// <see cref="HDContentData"/>. The methods for data are called for every content, whether or not its event lists the module.
/// </summary>
public abstract class HDSection
{
    public static IReadOnlyList<HDSection> All { get; } = [.. Subclasses.OneOfEach<HDSection>()];

    /// <summary>One of <see cref="HDModule"/>.</summary>
    public abstract string Module { get; }

    public static HDSection? Of(string module) => All.FirstOrDefault(section => section.Module == module);

    public virtual void Read(HDContentConfig config, Dictionary<string, object?>? parameters) { }

    /// <param name="saved">Null for a new player.</param>
    public virtual void Load(HDContentData content, Dictionary<string, object?>? saved) { }

    /// <summary>Called after loading, once the content has its <c>parent</c>.</summary>
    public virtual void Bind(HDContentData content) { }

    public virtual void Save(HDContentData content) { }

    /// <summary>Called when a new run has chosen the content.</summary>
    public virtual void Reset(HDContentData content, int maxStage) { }

    /// <summary>Called when the spendable or the total points of the current content's event have changed.</summary>
    public virtual void PointsChanged(HDContentData content) { }

    /// <inheritdoc cref="IHDData.Goals"/>
    public virtual IEnumerable<IGoal> Goals(HDContentData content) => [];

    /// <summary>Called each second for the current content, while the event is open.</summary>
    /// <returns>Whether there is something to save.</returns>
    public virtual bool Tick(HDContentData content, int ntpTime) => false;

    /// <summary>Called when the event's <c>chapterStage</c> was set or loaded.</summary>
    public virtual void StageChanged(HDData data) { }

    /// <summary>Called when <see cref="EducationData"/> starts. Listen through <paramref name="scope"/>.</summary>
    public virtual void Start(EducationData hub, Scope scope) { }

    /// <summary>
    /// Source text that tells why no more points are sold, when the player has enough for all that is left; else null.
    /// </summary>
    public virtual string? WhyNoMorePoints(HDContentData content) => null;

    /// <summary>The key of the badge of the module's tab. The badge is put under the content's automatically.</summary>
    public virtual string TabKey(HDContentData content) => $"{content.redPointKey}{char.ToUpperInvariant(Module[0])}{Module[1..]}Tab";

    /// <summary>
    /// Adds the module's badges. Called for the current content of an event that lists the module, again with each run.
    /// </summary>
    public virtual void Watch(HDBadges badges, HDContentData content) { }

    /// <summary>The module's page in the event's window; null for a module without one.</summary>
    public virtual EventPage? MakePage(HDData data) => null;

    /// <summary>Creates the item of that name from the event's own package; null if the package has none.</summary>
    protected static EventPage? PageNamed(HDData data, string item) =>
        UIPackages.HasItem(data.appearance.packageName, item) ? UIPackages.Create(data.appearance.packageName, item) as EventPage : null;
}
