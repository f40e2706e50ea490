namespace EducationUI;

/// <summary>The banner for a finished task of any event. A tap opens the event.</summary>
public partial class HDGetNode : GetBanner
{
    public void reload(IPointEvent data, string desc)
    {
        node.nameLabel.Text = LocalizedUtils.Format("{0}任务完成", LocalizedUtils.StringForKey(data.name));
        node.descLabel.Text = desc;
        node.iconNode.Url = Resource.getResourceIcon(data.resourceType);
        Scope.On(node.Clicked, () => EducationNode.Instance?.OpenEvent(data));
    }
}
