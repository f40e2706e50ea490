using EducationUI;

namespace Game.Events;

/// <summary>
/// The page of one tab of an <see cref="EventWindow"/>. The window gives it its size: 1440 wide, 1648 high over the tabs.
/// </summary>
public abstract class EventPage : UIComponent
{
    /// <summary>Whether its tab is selected.</summary>
    public bool isSelected
    {
        get;
        set
        {
            if (field == value)
                return;

            field = Visible = value;
            OnSelected(value);
        }
    }

    public EventWindow window { get; private set; } = null!;

    protected EducationNode educationNode { get; private set; } = null!;

    protected EducationData educationData => educationNode.mainData;

    public void reload(EducationNode educationNode, EventWindow window)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.window) = (educationNode, window);
        GetChild("cloth")?.Icon = $"ui://HDCommonUI/Cloth{window.Event.appearance.bannerBg}";
        Show();
    }

    /// <summary>Fills the page and listens through <c>Scope</c>. Runs once, when the window opens.</summary>
    protected abstract void Show();

    /// <summary>
    /// Shows the drawing "rest" in the foot of the page if the list leaves room for it, and the layout has one. An event whose lists are
    /// short has a picture of its own for it.
    /// </summary>
    protected void ShowRest(UIList list)
    {
        if (GetChild("rest") is not { } rest)
            return;

        var own = $"Rest{window.Event.appearance.bannerBg}";
        if (UIPackages.HasItem("HDCommonUI", own))
            rest.Icon = $"ui://HDCommonUI/{own}";
        list.ShowFoot(rest);
    }

    /// <summary>Called when the page is selected or left, also when the window closes on it.</summary>
    protected virtual void OnSelected(bool isSelected) { }
}

/// <summary>A page that knows the class of its event.</summary>
public abstract class EventPage<TEvent> : EventPage where TEvent : IHDData
{
    protected TEvent Event => (TEvent)window.Event;
}
