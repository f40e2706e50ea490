namespace EducationUI;

// TODO: events - name and icon of the event, and its window on a tap
public partial class HDGetNode : GetBanner
{
    public void reload(HDTaskData data) => node.descLabel.Text = data.desc;

    public void reload(BWHDTaskData data) => node.descLabel.Text = data.desc;

    public void reload(YWHDTaskData data) => node.descLabel.Text = data.desc;

    public void reload(HDGemRewardData data) => node.descLabel.Text = data.desc;

    public void reload(HDVipRewardData data) => node.descLabel.Text = data.desc;
}
