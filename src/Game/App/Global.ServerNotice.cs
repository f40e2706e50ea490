/*
 * Turns the server's last notice into a state and shows it. reloadNotice stores the notice and
 * derives the state from its times; the setter of serverStatus then acts on it, with a node over
 * the screen for a message or a countdown, and with a popup once maintenance has begun.
 * HandleFrame calls updateMaintain, which refreshes the countdown and moves the state on when the
 * beginning is reached. The notice's values have to be stored before the state is set, because the
 * setter reads them.
 */
using CommonUI;

namespace Game.App;

/// <summary>What the server announces: a message, or maintenance and how long the player still has.</summary>
public sealed partial class Global
{
    private readonly DateTimeFormatter dateTimeFormatter =
        DateTimeFormatter.CreateFormatter(DateTimeFormatMaxUnit.Auto, DateTimeFormatType.Normal, 3);

    private ServerStatus status;

    public MaintainNode? maintainNode { get; private set; }

    // The server's last notice. Times are whole seconds of its own clock, 0 if not set.
    public string? noticeStatus { get; private set; }

    public string? noticeVersion { get; private set; }

    public string? noticeTitle { get; private set; }

    public string? noticeContent { get; private set; }

    public int beginTime { get; private set; }

    public int endTime { get; private set; }

    /// <summary>Whether the server requires a newer version of the game.</summary>
    public bool updateVersion => VersionUtils.CompareAppVersion(noticeVersion);

    public string displayTitle => LocalizedUtils.StringForKey(string.IsNullOrEmpty(noticeTitle) ? "提示" : noticeTitle);

    public string displayContent => MaintenanceText(noticeContent, noticeVersion);

    public ServerStatus serverStatus
    {
        get => status;
        set
        {
            status = value;
            if (value == ServerStatus.None)
            {
                maintainNode?.Dispose();
                maintainNode = null;
            }
            else if (value == ServerStatus.Notice && noticeStatus == ServerNoticeType.maintain)
            {
                PopupManager.Instance.AddPopupOption(PopupNodeOption.MaintainWindow);
                PopupManager.Instance.TriggerPopupOption();
                // The popup has taken over, so this nested call of the setter disposes the
                // countdown's node and leaves the status at None instead of Notice.
                serverStatus = ServerStatus.None;
            }
            else if (value == ServerStatus.WillNotice || noticeStatus == ServerNoticeType.notice)
            {
                CreateMaintainNode();
                updateMaintain();
            }
        }
    }

    /// <summary>The message during maintenance of the server.</summary>
    public static string MaintenanceText(string? content, string? version)
    {
        if (!string.IsNullOrEmpty(content))
            return LocalizedUtils.StringForKey(content);

        return LocalizedUtils.StringForKey(VersionUtils.CompareAppVersion(version) ? "游戏即将发布最新版本，请稍候" : "游戏正在维护，请稍候");
    }

    /// <param name="type">One of <see cref="ServerNoticeType"/>.</param>
    public void reloadNotice(string type, string? version, string? title, string? content, int begin, int end)
    {
        (noticeStatus, noticeVersion, noticeTitle, noticeContent, beginTime, endTime) = (type, version, title, content, begin, end);
        var now = NTPManager.Instance.time;
        // With begin 1000 and end 2000, a time of 900 gives WillNotice, 1500 gives Notice and 2000
        // gives None. An end of 0 never expires, a begin of 0 applies at once, and an empty
        // message of type notice is dropped whatever its times.
        if (type == ServerNoticeType.notice && string.IsNullOrEmpty(content) || end >= 1 && now >= end)
            serverStatus = ServerStatus.None;
        else
            serverStatus = begin > 0 && now < begin ? ServerStatus.WillNotice : ServerStatus.Notice;
    }

    public void removeNotice()
    {
        noticeStatus = null;
        serverStatus = ServerStatus.None;
    }

    private void CreateMaintainNode()
    {
        if (maintainNode == null)
        {
            maintainNode = MaintainNode.CreateInstance();
            if (maintainNode == null)
                return;

            maintainNode.SetPivot(0.5f, 0.5f, asAnchor: true);
            maintainNode.Position = UIRoot.Instance.Size * new Vector2(0.5f, 0.3f);
            maintainNode.SortingOrder = maintenanceOrder;
            maintainNode.Touchable = false;
            UIRoot.Instance.AddChild(maintainNode);
        }

        // The node may remain from an earlier notice of another type, so the page is chosen anew
        // on each call.
        maintainNode.page.SelectedPage = noticeStatus ?? "";
    }

    private void updateMaintain()
    {
        if (status == ServerStatus.None || maintainNode == null)
            return;

        if (status == ServerStatus.Notice)
        {
            maintainNode.Text = LocalizedUtils.StringForKey(noticeContent);
            return;
        }

        var remaining = beginTime - NTPManager.Instance.time;
        // The server's own text comes first and may contain {0} for the remaining time as well;
        // without it, the replacement below changes nothing.
        var announcement = !string.IsNullOrEmpty(noticeContent) ? noticeContent
            : updateVersion ? "游戏即将更新，{0}后停服维护，请稍后再来"
            : "游戏即将维护，{0}后关闭，请稍后再来";
        maintainNode.Text = LocalizedUtils.StringForKey(announcement)
            .Replace("{0}", dateTimeFormatter.GetFormatString(Math.Max(0, remaining)));
        // Runs the setter again at the beginning: maintenance changes over to the popup, while a
        // notice re-enters this method and shows its plain content.
        if (remaining < 1)
            serverStatus = ServerStatus.Notice;
    }
}
