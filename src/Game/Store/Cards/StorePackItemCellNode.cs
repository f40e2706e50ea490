namespace StoreUI;

/// <summary>One of a pack's goods. Equipment and chests are counted only where there are several.</summary>
public partial class StorePackItemCellNode
{
    public SimpleRewardConfig? rewardCfg { get; private set; }

    public void reload(SimpleRewardConfig cfg)
    {
        rewardCfg = cfg;
        node.reload(cfg);
        var isPiece = cfg.rewardType is SimpleRewardType.Equipment or SimpleRewardType.Chest;
        node.hideLabel.SelectedIndex = isPiece ? 1 : 0;
        countLabel.Text = isPiece && cfg.count > 1 ? $"x{Math.Round(cfg.count)}" : "";
    }
}
