namespace EducationUI;

/// <summary>The banner for a finished task of any event. A tap opens the event.</summary>
public partial class HDGetNode : GetBanner
{
    public void reload(IPointEvent data, string desc)
    {
        node.nameLabel.Text = LocalizedUtils.Format("{0}任务完成", LocalizedUtils.StringForKey(data.name));
        node.descLabel.Text = desc;
        node.iconNode.Url =
            data.resourceType > 0 ? Resource.getResourceIcon(data.resourceType) : $"ui://EventIconUI/Emblem{data.appearance.bannerBg}";
        Scope.On(node.Clicked, () => EducationNode.Instance?.OpenEvent(data));
    }
}
