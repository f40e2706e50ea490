using EducationUI;

namespace Game.Events;

/// <summary>The button of an event in the right column. It is shown while the register gives the event a place there.</summary>
public abstract class EventSideButton : SideButton
{
    /// <summary>The id of the event's times in open.json.</summary>
    protected abstract int OpenId { get; }

    /// <summary>Null if the register lacks the event.</summary>
    public EventEntry? Entry { get; private set; }

    /// <summary>The tab on which the window opens; null for the first.</summary>
    protected virtual string? Tab => null;

    protected virtual DateTimeFormatter TimeFormat => DateTimeFormatter.Default2Unit;

    /// <summary>For a listed event, the button of the list calls.</summary>
    public override bool isCalling => base.isCalling && Entry is { IsListed: false };

    protected override string? redPointKey => Entry?.Data.redPointKey;

    protected override UnlockSystemData? unlockData => educationData.hdUnlockSystemData;

    protected override bool isOpen => base.isOpen && Entry != null && educationData.LiveEvents.AtTheSide.Contains(Entry);

    public override void reload(EducationNode educationNode)
    {
        Entry = educationNode.mainData.LiveEvents.InWindow(OpenId);
        base.reload(educationNode);
        if (Entry?.Data.openData is not { } window)
            return;

        var timeLabel = GetChild<TextField>("timeLabel");
        Scope.Listen(window, it => it.changeOpenAction += _ => reloadVisible());
        Scope.EverySecond(() =>
        {
            reloadVisible(); // a place comes free when another event closes
            if (Visible)
                timeLabel?.Text = Short(TimeFormat.GetFormatString(window.remainTime));
        });
    }

    protected override void onClickAction() => educationNode.OpenEvent(Entry!.Data, Tab);
}
