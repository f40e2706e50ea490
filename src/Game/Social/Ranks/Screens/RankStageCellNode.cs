using EducationUI;

namespace RankUI;

/// <summary>The heading of a tier, with its required points.</summary>
public partial class RankStageCellNode
{
    public void reload(EducationNode educationNode, RankCellNodeData cellNodeData)
    {
        var tier = cellNodeData.tierCon;
        var isOwn = educationNode.mainData.pvpTrialDataRoot is { pvpScore: > 0 } arena && arena.pvpTierCon == tier;
        (iconLoader.Url, bg.Url) = (tier?.iconUrl ?? "", tier?.bgUrl ?? "");
        titleLabel.Text = LocalizedUtils.StringForKey(tier?.name ?? "未知段位");
        descLabel.Text = isOwn ? LocalizedUtils.StringForKey("(所在段位)") : "";
        scoreLabel.Text = tier == null ? "" : LocalizedUtils.Format("需要:{0:0}分", tier.displayMin);
    }
}
