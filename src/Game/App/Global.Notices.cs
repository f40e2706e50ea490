using CommonUI;

namespace Game.App;

/// <summary>The short messages over every screen.</summary>
public sealed partial class Global
{
    /// <summary>Width up to which a notice has one line.</summary>
    public const float NotificationInfoW = 1238;

    /// <summary>Seconds within which notices are shown together.</summary>
    private const float MergeDelay = 0.1f;

    private static readonly Vector2 UsualPlace = new(0.5f, 0.367f);

    private float currentDelay;

    /// <summary>The waiting notices, the oldest first.</summary>
    public List<NoticeStruct> showNoticeStructs { get; } = [];

    public NoticeInformationNode? noticeInfoNode { get; private set; }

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
        toast.playAni.TimeScale = 1;
        if (toast.infoNode.Width > NotificationInfoW)
        {
            toast.playAni.TimeScale = 0.5f; // several lines, such as a picture's path, take longer to read
            label.AutoSize = AutoSize.Height;
            label.Width = NotificationInfoW;
            label.Text = title;
        }

        toast.Size = toast.infoNode.Size;
        toast.playAni.Play(() => toast.Visible = false);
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
}
