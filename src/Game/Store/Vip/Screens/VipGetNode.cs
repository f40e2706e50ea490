using EducationUI;

namespace VipUI;

/// <summary>The banner for gained VIP points. Its bar fills once it has come down.</summary>
public partial class VipGetNode : GetBanner
{
    /// <param name="point">The number of gained points.</param>
    public void reload(EducationNode educationNode, int startLevel, int startExp, int point)
    {
        node.descLabel.Text = LocalizedUtils.Format("VIP点数+{0}", point);
        if (educationNode.mainData.vipDataRoot is not { } levels)
            return;

        var (endLevel, endExp) = (startLevel, startExp + point);
        for (; endLevel < levels.maxLevel && endExp > levels.CostOf(endLevel); endLevel++)
            endExp -= levels.CostOf(endLevel);
        node.activeNode.reload(educationNode, forAni: true);
        node.activeNode.setValue(startLevel, startExp, needAni: false);
        ani.SetHook("arrive", () => node.activeNode.setValue(endLevel, endExp, needAni: true));
    }
}
