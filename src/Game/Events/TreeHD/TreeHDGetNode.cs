namespace EducationUI;

// TODO: events - name and icon of the event, and its window on a tap
public partial class TreeHDGetNode : GetBanner
{
    public void reload(TreeHDTaskData data) => node.descLabel.Text = data.desc;
}
