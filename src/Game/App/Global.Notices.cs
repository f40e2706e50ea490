using CommonUI;
using NetworkLoadingUI;

namespace Game.App;

/// <summary>The notices over every screen: short messages, those of the server, and the sign that the player waits for it.</summary>
public sealed partial class Global
{
    /// <summary>Width up to which a notice has one line.</summary>
    public const float NotificationInfoW = 1238;

    /// <summary>Seconds within which notices are shown together.</summary>
    private const float MergeDelay = 0.1f;

    private static readonly Vector2 UsualPlace = new(0.5f, 0.367f);

    private readonly DateTimeFormatter dateTimeFormatter =
        DateTimeFormatter.CreateFormatter(DateTimeFormatMaxUnit.Auto, DateTimeFormatType.Normal, 3);

    private float currentDelay;
    private int showLoadingCount;
    private ServerStatus status;

    /// <summary>The waiting notices, the oldest first.</summary>
    public List<NoticeStruct> showNoticeStructs { get; } = [];

    public NoticeInformationNode? noticeInfoNode { get; private set; }

    public NetworkLoadingNode? loadingNode { get; private set; }

    public LocusAnimationNode? locusNode { get; private set; }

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

    /// <param name="pos">As fractions of the screen; zero for the usual position.</param>
    /// <param name="merge">Shows it together with others of the same moment.</param>
    public void showNoticeInformationNodeByString(string title, Vector2 pos, bool merge = false)
    {
        if (merge || !CanShowNotices)
            showNoticeStructs.Add(new NoticeStruct(title, pos));
        else
            playNoticeInformationNode(title, pos);
    }

    public void showNoticeInformationNodeByErrorCode(int errorCode, bool merge = false)
    {
        if (errorCode != 0)
            showNoticeInformationNodeByString(LocalizedUtils.StringForKey($"ServerErrorKey{errorCode}"), Vector2.Zero, merge);
    }

    public void playNoticeInformationNode(string title, Vector2 pos)
    {
        var root = UIRoot.Instance;
        if (noticeInfoNode is not { IsDisposed: false } toast)
        {
            toast = NoticeInformationNode.CreateInstance();
            if (toast == null)
                return;

            noticeInfoNode = toast;
            root.AddChild(toast);
            toast.Position = (pos.LengthSquared() < 1e-10f ? UsualPlace : pos) * root.Size;
            toast.SortingOrder = ScreenParams.GuideLayerSortingOrder;
        }

        toast.playAni.Stop();
        toast.Visible = true;
        toast.Touchable = false;
        UIUtils.ChangeGraphicsLayer(toast, UIUtils.AllHighlightLayer);
        var label = toast.infoNode.titleLabel;
        label.AutoSize = AutoSize.Both;
        label.Text = title;
        if (toast.infoNode.Width > NotificationInfoW)
        {
            label.AutoSize = AutoSize.Height;
            label.Width = NotificationInfoW;
            label.Text = title;
        }

        toast.Size = toast.infoNode.Size;
        toast.playAni.Play(() => toast.Visible = false);
    }

    /// <summary>Creates the layer on which rewards fly to their counters.</summary>
    public void CreateLocusAnimationNode()
    {
        if (locusNode is { IsDisposed: false })
            return;

        locusNode = LocusAnimationNode.CreateInstance();
        if (locusNode == null)
            return;

        UIRoot.Instance.AddChild(locusNode);
        locusNode.SortingOrder = locusAnimationOrder;
        if (!isBang)
        {
            locusNode.FillRoot();
            return;
        }

        locusNode.Size = RootWH - new Vector2(0, ScreenParams.IphoneXTopHeight + ScreenParams.IphoneXBottomHeight);
        locusNode.SetPosition(0, ScreenParams.IphoneXTopHeight);
    }

    /// <summary>Makes the icon of an object fly along a drawn curve.</summary>
    /// <param name="random">Chooses a random curve; otherwise they are used in turn.</param>
    /// <param name="locusName">The figure that contains the curves.</param>
    public ObjectLocusNode? SetLocusAnimation(
        Vector2 startPos, Vector2 endPos, ObjectConfig objectConfig, bool pivotAsAnchor, bool random, float scale = 1, string? locusName = null) =>
        locusNode?.CreateObjectNode(startPos, objectConfig, pivotAsAnchor, scale) is { } icon
            ? locusNode.CreateObjectLocusNode(icon, startPos, endPos, random, locusName)
            : null;

    public void CollectObjectAnimation(ObjectKeyCount product, Vector2 startPos, Vector2 size, bool isAdd = true, float scale = 1) =>
        CollectObjectsAnimation([product], startPos, size, isAdd, scale);

    /// <summary>Lets the amounts rise from that position, one after the other, over a burst.</summary>
    public void CollectObjectsAnimation(List<ObjectKeyCount> products, Vector2 startPos, Vector2 size, bool isAdd = true, float scale = 1)
    {
        if (locusNode == null || products.Count == 0)
            return;

        foreach (var (index, product) in products.Index())
            locusNode.CreateIncomeCountNode(product, index, startPos, isAdd, scale);
        locusNode.CreateEffectPoolNode(startPos, size, scale);
    }

    public void CreateNetworkLoadingNode()
    {
        if (loadingNode is { IsDisposed: false })
            return;

        loadingNode = NetworkLoadingNode.CreateInstance();
        if (loadingNode == null)
            return;

        UIRoot.Instance.AddChild(loadingNode);
        loadingNode.SortingOrder = networkLoadingOrder;
        UpdateLoadingNodeView();
        loadingNode.Visible = false;
        ShowNetworkLoading();
    }

    public void UpdateLoadingNodeView()
    {
        if (loadingNode == null)
            return;

        loadingNode.Size = RootWH;
        loadingNode.SetPosition(0, 0);
    }

    public void startNetworkLoading()
    {
        NotificationCenter.Default.Register(NetworkNotification.NetworkLoading, this, OnNetworkLoading);
        NotificationCenter.Default.Register(NetworkNotification.NetworkLoadingText, this, OnNetworkLoadingText);
    }

    public void stopNetworkLoading() => NotificationCenter.Default.RemoveRegister(this);

    /// <param name="type">One of <see cref="ServerNoticeType"/>.</param>
    public void reloadNotice(string type, string? version, string? title, string? content, int begin, int end)
    {
        (noticeStatus, noticeVersion, noticeTitle, noticeContent, beginTime, endTime) = (type, version, title, content, begin, end);
        var now = NTPManager.Instance.time;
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

    /// <summary>Notices wait until the first packages are loaded.</summary>
    private static bool CanShowNotices => UIPackages.HasItem("CommonUI", nameof(NoticeInformationNode));

    private void updateNoticeInformation()
    {
        if (showNoticeStructs.Count == 0)
            return;

        currentDelay += Time.Delta;
        if (currentDelay < MergeDelay || !CanShowNotices)
            return;

        currentDelay = 0;
        var text = string.Join('\n', showNoticeStructs.Select(static notice => notice.text));
        var place = showNoticeStructs.Count > 1 ? showNoticeStructs[^2].pos : Vector2.Zero;
        showNoticeStructs.Clear();
        playNoticeInformationNode(text, place);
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
        var announcement = !string.IsNullOrEmpty(noticeContent) ? noticeContent
            : updateVersion ? "游戏即将更新，{0}后停服维护，请稍后再来"
            : "游戏即将维护，{0}后关闭，请稍后再来";
        maintainNode.Text = LocalizedUtils.StringForKey(announcement)
            .Replace("{0}", dateTimeFormatter.GetFormatString(Math.Max(0, remaining)));
        if (remaining < 1)
            serverStatus = ServerStatus.Notice;
    }

    private void OnNetworkLoading(NotificationMessage message)
    {
        showLoadingCount += message.UserInfo is true ? 1 : -1;
        ShowNetworkLoading();
    }

    private void OnNetworkLoadingText(NotificationMessage message)
    {
        if (loadingNode != null && message.UserInfo is string text)
            loadingNode.loadingLabel.Text = text;
    }

    private void ShowNetworkLoading()
    {
        if (loadingNode == null)
            return;

        loadingNode.show = showLoadingCount > 0;
        if (loadingNode.show)
            loadingNode.loadingLabel.Text = LocalizedUtils.StringForKey("与服务器连接中");
    }
}
