namespace EquipmentUI;

/// <summary>A sticker as a card; a shadow if the player doesn't have it.</summary>
public partial class StickerNode
{
    public StickerData stickerData { get; private set; } = null!;

    public void reload(StickerData stickerData)
    {
        this.stickerData = stickerData;
        reloadView();
    }

    /// <summary>Shows the number of new copies instead of all that the player has.</summary>
    public void ShowGain(StickerDataObj gain)
    {
        reload(gain.stickerData);
        ShowCount(gain.count);
        isNew.SelectedIndex = gain.isNew ? 1 : 0;
    }

    public void reloadView()
    {
        var config = stickerData.config;
        isGold.SelectedIndex = config.isGold ? 1 : 0;
        quality.SelectedIndex = Math.Min(config.quality, 4);
        starList.ItemCount = config.quality + 1;
        (bg.Url, icon.Url, nameLabel.Text) = (config.setConfig?.bg ?? "", config.icon, stickerData.name);
        ShowCount(stickerData.count);
    }

    private void ShowCount(int count)
    {
        status.SelectedPage = count switch { 0 => "none", 1 => "one", _ => "more" };
        countLabel.Text = $"x{count}";
    }
}
