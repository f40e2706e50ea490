namespace StoreUI;

/// <summary>A reward of a pack. Equipment and chests only show an amount above one.</summary>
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
