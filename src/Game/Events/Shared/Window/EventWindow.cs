using HDCommonUI;

namespace Game.Events;

/// <summary>
/// The window of an event: its head, and a tab with a page for each name in <c>activeModule</c>.
/// An event says which page a name stands for.
/// </summary>
public abstract class EventWindow : BattleWindow<HDMainNode, HDNode>
{
    private readonly OrderedDictionary<string, EventPage> pages = [];
    private readonly string? firstTab;

    /// <param name="firstTab">None for the first.</param>
    protected EventWindow(IHDData data, string? firstTab = null)
    {
        (Event, this.firstTab) = (data, firstTab);
        AddPackages(data.appearance.packageName);
    }

    public IHDData Event { get; }

    /// <summary>The module whose page is seen.</summary>
    public string? Tab { get; private set; }

    /// <summary>The module whose page was seen before.</summary>
    public string? prevTabPage { get; private set; }

    public override int showResource => Resource.Gem;

    /// <summary>A source sentence; without one there is no rules button.</summary>
    protected virtual string? Rules => null;

    /// <summary>A source sentence.</summary>
    protected virtual string RulesTitle => HDBannerNode.SystemRules;

    /// <summary>Gives the pages 140 more. Its banner is drawn for it.</summary>
    protected virtual bool HasLowHead => false;

    /// <summary>Otherwise it stays until the player closes it.</summary>
    protected virtual bool ClosesWithRun => true;

    protected virtual string PointText => $"x{((IPointEvent)Event).hdPoint}";

    /// <summary>Where points fly while their event is open.</summary>
    public static UIObject? CounterOf(int resourceType) =>
        (PopupManager.Instance.GetTopWindow() as EventWindow ?? PopupManager.Instance.GetSecondWindow() as EventWindow)
        is { Event: IPointEvent points, MainNode: not null } window && points.resourceType == resourceType
            ? window.viewNode.bannerNode.pointLabel.icon
            : null;

    public T? Page<T>() where T : EventPage => pages.Values.OfType<T>().FirstOrDefault();

    /// <summary>Nothing happens for a module that has no page.</summary>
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

    /// <summary>Also when all windows close at once, without <see cref="CloseBtnEvent"/>.</summary>
    public override void HideImmediately()
    {
        if (IsShowing && Tab != null)
            pages[Tab].isSelected = false;
        base.HideImmediately();
    }

    /// <summary>Fills the days of the run, and then the event's name, into a source sentence.</summary>
    protected string WithRun(string? rules)
    {
        return LocalizedUtils.Format(rules, Day(Event.openData?.beginTime), Day(Event.openData?.endTime), LocalizedUtils.StringForKey(Event.name));

        static string Day(int? time) => DataTimeConvert.timestampDefaultForamt(time ?? 0);
    }

    /// <summary>A new page: <see cref="TaskPage"/>, <see cref="StorePage"/> or the event's own. None gives the module no tab.</summary>
    protected abstract EventPage? MakePage(string module);

    /// <summary>The key of a tab's badge: "ChestHD1TaskTab". The event's watcher hangs it under the event's.</summary>
    protected virtual string BadgeOf(string module) => $"{Event.redPointKey}{char.ToUpperInvariant(module[0])}{module[1..]}Tab";

    /// <summary>The source sentence on a tab.</summary>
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
            Scope.OnRunEnd(educationData, Event, CloseBtnEvent);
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

/// <summary>For every window that shows something of one run.</summary>
public static class EventScopes
{
    /// <summary>Calls once, when the event closes or begins anew.</summary>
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
