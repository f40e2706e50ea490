namespace EducationUI;

/// <summary>The banner for a finished task of one event or several. A tap opens the event, or the list of events.</summary>
public partial class HDGetNode : GetBanner
{
    /// <summary>Whether it has been shown long enough.</summary>
    public bool IsRead { get; private set; }

    public void reload(IReadOnlyList<IPointEvent> events, string desc)
    {
        Scope.Clear();
        node.descLabel.Text = desc;
        if (events is [var data])
        {
            node.nameLabel.Text = LocalizedUtils.Format("{0}任务完成", LocalizedUtils.StringForKey(data.name));
            node.iconNode.Url =
                data.resourceType > 0 ? Resource.getResourceIcon(data.resourceType) : $"ui://EventIconUI/Emblem{data.appearance.bannerBg}";
            Scope.On(node.Clicked, () => EducationNode.Instance?.OpenEvent(data));
        }
        else
        {
            node.nameLabel.Text = LocalizedUtils.Format("{0}个活动任务完成", events.Count);
            node.iconNode.Url = "ui://CommonUI/ScrollIcon";
            Scope.On(node.Clicked, static () => PopupManager.Instance.ShowWindow(new HDListWindow()));
        }
    }

    protected override void OnCreated() => ani.SetHook("read", () => IsRead = true);
}
