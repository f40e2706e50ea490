/*
 * Fills the banner with the name and description of either kind of task.
 */
namespace BattlePassUI;

public partial class BPGetNode : GetBanner
{
    public void reload(BPTaskData data) => (node.nameLabel.Text, node.descLabel.Text) = (data.name, data.desc);

    public void reload(JoahTaskData data) => (node.nameLabel.Text, node.descLabel.Text) = (data.name, data.desc);
}
