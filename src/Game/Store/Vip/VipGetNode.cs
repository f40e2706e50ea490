using EducationUI;

namespace VipUI;

// TODO: VIP - the bar that fills up
public partial class VipGetNode : GetBanner
{
    /// <param name="point">So many more than before.</param>
    public void reload(EducationNode educationNode, int startLevel, int startExp, int point) =>
        node.descLabel.Text = LocalizedUtils.Format("VIP点数+{0}", point);
}
