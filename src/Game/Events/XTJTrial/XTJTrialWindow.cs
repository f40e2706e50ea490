namespace Game.Events;

/// <summary>Puts the event at the forge into the list of events and the right column.</summary>
public sealed class XTJTrialEvents : EventFamily
{
    public override IEnumerable<EventEntry> Events(EducationData hub) => hub.activeXtjTrialData is { } data
        ? [new EventEntry(data, tab => new XTJTrialWindow(data, tab)) { HasSideButton = true }]
        : [];
}

/// <summary>
/// The event at the forge. Its first page shows the test and the daily tasks under a picture of the lady and her apprentices.
/// </summary>
public sealed class XTJTrialWindow(XTJTrialData data, string? tab = null) : TicketWindow(data, tab)
{
    protected override string Rules => "1.完成【资格任务】才能开始【每日任务】。\n2.每天【每日任务】会重置，完成任务获得代币。\n"
        + "3.代币可在兑换商店里兑换成相应的物品。\n4.活动结束会清空所有代币，请及时兑换！";

    public override string TaskPicture => XTJTrialUI.XTJTrialTaskInfoNode.URL;
}
