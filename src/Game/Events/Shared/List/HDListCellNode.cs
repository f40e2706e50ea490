/*
 * Fills a card from an event's entry and keeps its countdown current. HDListWindow calls reload,
 * which binds lock, badge, click and a tick each second; the tick runs updateEvent, which shows
 * what Countdown returns.
 */
using EducationUI;

namespace HDCommonUI;

/// <summary>An event's card in the list.</summary>
public sealed partial class HDListCellNode
{
    public EventEntry Entry { get; private set; } = null!;

    public void reload(EducationNode educationNode, EventEntry entry)
    {
        // Comes before the bindings below, since the window may reload its cards while open.
        Scope.Renew(educationNode);
        Entry = entry;
        var hdData = entry.Data;
        bg.Url = hdData.appearance.entryUrl;
        titleLabel.Text = LocalizedUtils.StringForKey(hdData.name);
        sloganLabel.Text = LocalizedUtils.StringForKey(hdData.appearance.slogan);
        lockLabel.Text = hdData.unlockData?.getLockDesc(educationNode.mainData) ?? "";
        Scope.BindUnlock(hdData.unlockData, _ => isLocked.SelectedIndex = hdData.unlockData is { isUnlock: false } ? 1 : 0);
        Scope.BindBadge(hdData.redPointKey, showRedPoint);
        Scope.EverySecond(updateEvent);
        Scope.On(Clicked, () =>
        {
            if (hdData.isOpen)
                educationNode.OpenEvent(hdData);
            else if (isLocked.SelectedIndex == 0) // otherwise the card names the condition
                Toast.Show("活动未开启");
        });
    }

    private static string Duration(int seconds) => DateTimeFormatter.Default2Unit.GetFormatString(seconds);

    private void updateEvent()
    {
        (var runs, timeLabel.Text) = Countdown(Entry.Data.openData);
        isOpen.SelectedIndex = runs ? 1 : 0;
    }

    /// <summary>
    /// Without network time it gives no duration, only whether the window is open.
    /// </summary>
    private (bool Runs, string Text) Countdown(OpenData? window)
    {
        var runs = window is { isOpen: true };
        if (!NTPManager.Instance.isEffective)
            return (runs, LocalizedUtils.StringForKey(runs ? "已开启,网络时间获取失败" : "已关闭,网络时间获取失败"));
        // When the entry's own TimeLeft returns null, both patterns fail and an open event ends up
        // shown as closed.
        if (runs && (Entry.TimeLeft is { } own ? own() : Duration(window!.remainTime)) is { } left)
            return (true, LocalizedUtils.Format("[color=#ffa73c]{0}[/color]后结束", left));
        // With a next start at 1000 and the time at 400, wait is 600. A missing model gives -1, so
        // the difference is negative and the plain closed text follows.
        if (!runs && (window?.model?.NextBeginTime ?? -1) - NTPManager.Instance.time is >= 0 and var wait)
            return (false, LocalizedUtils.Format("已关闭，[color=#ffa73c]{0}[/color]后开启", Duration(wait)));
        return (false, LocalizedUtils.StringForKey("已关闭"));
    }
}
