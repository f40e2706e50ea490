namespace EducationUI;

// TODO: events - name and icon of the event, and its window on a tap
public partial class ChestHDGetNode : GetBanner
{
    public void reload(ChestHDTaskData data) => node.descLabel.Text = data.desc;
}
