using HDCommonUI;

namespace Game.Events;

/// <summary>
/// The window of an event: its head, and a tab with a page for each name in <c>activeModule</c>. Each event says which page
/// belongs to a name.
/// </summary>
public abstract class EventWindow : BattleWindow<HDMainNode, HDNode>
{
    private readonly OrderedDictionary<string, EventPage> pages = [];
    private readonly string? firstTab;

    /// <param name="firstTab">The module whose tab is selected at first; null for the first one.</param>
    protected EventWindow(IHDData data, string? firstTab = null)
    {
        (Event, this.firstTab) = (data, firstTab);
        AddPackages(data.appearance.packageName, "StoreUI");
    }

    public IHDData Event { get; }

    /// <summary>The module whose page is shown.</summary>
    public string? Tab { get; private set; }

    /// <summary>The module whose page was shown before.</summary>
    public string? prevTabPage { get; private set; }

    public override int showResource => Resource.Gem;

    /// <summary>Source text that is translated when shown; null hides the rules button.</summary>
    protected virtual string? Rules => null;

    /// <summary>Source text that is translated when shown.</summary>
    protected virtual string RulesTitle => HDBannerNode.SystemRules;

    /// <summary>Whether the head is lower, which gives the pages 140 more. The event's banner must be drawn for it.</summary>
    protected virtual bool HasLowHead => false;

    /// <summary>Whether the window closes when the run ends. Otherwise it stays until the player closes it.</summary>
    protected virtual bool ClosesWithRun => true;

    protected virtual string PointText => $"x{((IPointEvent)Event).hdPoint}";

    /// <summary>The counter to which points fly while their event's window is open.</summary>
    public static UIObject? CounterOf(int resourceType) =>
        (PopupManager.Instance.GetTopWindow() as EventWindow ?? PopupManager.Instance.GetSecondWindow() as EventWindow)
        is { Event: IPointEvent points, MainNode: not null } window && points.resourceType == resourceType
            ? window.viewNode.bannerNode.pointLabel.icon
            : null;

    public T? Page<T>() where T : EventPage => pages.Values.OfType<T>().FirstOrDefault();

    /// <summary>Selects a tab. Nothing happens for a module that has no page.</summary>
    public void ShowTab(string? module)
    {
        if (module == null || module == Tab || !pages.TryGetValue(module, out var page))
            return;

        (prevTabPage, Tab) = (Tab, module);
        if (prevTabPage != null)
            pages[prevTabPage].isSelected = false;
        page.isSelected = true;
        viewNode.tabList.SelectedIndex = pages.IndexOf(module);
    }

    public override void CloseBtnEvent()
    {
        if (Tab != null && pages[Tab] is var page)
        {
            page.isSelected = false;
            page.Visible = true; // while the window shrinks
        }

        base.CloseBtnEvent();
    }

    /// <summary>Deselects the page also when all windows close at once, without <see cref="CloseBtnEvent"/>.</summary>
    public override void HideImmediately()
    {
        if (IsShowing && Tab != null)
            pages[Tab].isSelected = false;
        base.HideImmediately();
    }

    /// <summary>Inserts the first and last day of the run, and then the event's name, into a source text.</summary>
    protected string WithRun(string? rules)
    {
        return LocalizedUtils.Format(rules, Day(Event.openData?.beginTime), Day(Event.openData?.endTime), LocalizedUtils.StringForKey(Event.name));

        static string Day(int? time) => DataTimeConvert.timestampDefaultForamt(time ?? 0);
    }

    /// <summary>
    /// Creates the page of a module: <see cref="TaskPage"/>, <see cref="StorePage"/> or the event's own. If it is null, the
    /// module gets no tab.
    /// </summary>
    protected abstract EventPage? MakePage(string module);

    /// <summary>
    /// The key of a tab's badge, such as "ChestHD1TaskTab". The event's <see cref="BadgeWatcher"/> puts it under the event's own.
    /// </summary>
    protected virtual string BadgeOf(string module) => $"{Event.redPointKey}{char.ToUpperInvariant(module[0])}{module[1..]}Tab";

    /// <summary>The source text on a tab.</summary>
    protected virtual string? TitleOf(string module) => Event.appearance.titleDict?.GetValueOrDefault(module);

    protected static EventTaskPage TaskPage() => HDTaskNode.CreateInstance()!;

    protected static EventStoreNode StorePage(IEnumerable<int> storeItemIds) => EventStoreNode.Selling(storeItemIds);

    protected override void OnInit()
    {
        base.OnInit();
        if (HasLowHead)
            viewNode.bannerNode.Lower();
        viewNode.bannerNode.reload(educationNode, Event, Rules, () => PointText, RulesTitle);
        Compose();
        ShowTab(firstTab != null && pages.ContainsKey(firstTab) ? firstTab : pages.Keys.FirstOrDefault());
        if (ClosesWithRun)
            Scope.OnRunEnd(educationData, Event, CloseWithRun);
    }

    private void CloseWithRun()
    {
        if (educationNode.isNextTrial)
            return; // the door to a trial is opening in it, and the battle closes it behind the player

        (PopupManager.Instance.GetTopWindow() as TillWindow)?.CloseBtnEvent(); // the tickets in a pack would be worth nothing now
        CloseBtnEvent();
    }

    private void Compose()
    {
        foreach (var module in Event.activeModule)
        {
            if (MakePage(module) is { } page)
                pages[module] = page;
        }

        viewNode.hasTabs.SelectedIndex = pages.Count > 1 ? 1 : 0;
        foreach (var page in pages.Values)
        {
            viewNode.pageArea.AddChild(page);
            (page.Position, page.Size, page.Visible) = (Vector2.Zero, viewNode.pageArea.Size, false);
            page.reload(educationNode, this);
        }

        var tabs = viewNode.tabList;
        tabs.Fill(pages.Keys, (ButtonUI.SubTabBtn tab, string module) =>
        {
            tab.Width = (tabs.Width + tabs.ColumnGap) / pages.Count - tabs.ColumnGap;
            tab.Text = LocalizedUtils.StringForKey(TitleOf(module));
            tab.Scope.BindBadge(BadgeOf(module), tab.redPointStatus);
            tab.Scope.On(tab.Clicked, () => ShowTab(module));
        });
    }
}

/// <summary>For all windows that show something of one run.</summary>
public static class EventScopes
{
    /// <summary>Calls <paramref name="ended"/> once, when the event closes or begins anew.</summary>
    public static void OnRunEnd(this Scope scope, EducationData hub, IHDData data, Action ended)
    {
        var hasEnded = false;
        scope.Listen(data.openData, it => it.changeOpenAction += window => EndIf(!window.isOpen));
        scope.Listen(hub, it => it.EventRenewed += renewed => EndIf(renewed == data));

        void EndIf(bool isOver)
        {
            if (!isOver || hasEnded)
                return;

            hasEnded = true;
            ended();
        }
    }
}
