using System.Globalization;

namespace CommonUI;

/// <summary>Rewards on the colour of their quality, with stars: equipment, its chips, and costumes.</summary>
public partial class ItemNode
{
    /// <summary>Given values replace those of the piece.</summary>
    public void reloadEquipment(EquipmentInstance instance, int cnt = 1, int quality = -1, int level = -1, int smithLevel = -1)
    {
        var icon = ShowStarred(instance.name, Times(cnt)).weaponNode;
        icon.reload(instance);
        if (quality >= 0)
            icon.ShowStars(quality + 1);
        if (level > 0)
            icon.levelLabel.Text = level.ToString(CultureInfo.InvariantCulture);
        if (smithLevel >= 0)
            icon.ShowForge(smithLevel);
    }

    public void reloadEquipment(EquipmentData? equipmentData, int cnt = 1) =>
        ShowStarred(equipmentData?.name ?? "", Times(cnt)).weaponNode.reload(equipmentData);

    public void reloadVanity(VanityData vanityData) =>
        ShowStarred(LocalizedUtils.Format("时装:{0}", vanityData.name), "").weaponNode.reload(vanityData.config);

    private static string Times(int count) => count > 1 ? $"x{count}" : "";

    private void reloadEquipmentChip(EquipmentData equipmentData, List<NSCountConfig> counts) =>
        reloadEquipmentChip(equipmentData, counts.Min(static one => one.count), counts.Max(static one => one.count));

    private void reloadEquipmentChip(EquipmentData equipmentData, int minCount, int maxCount = -1)
    {
        var most = maxCount == -1 ? minCount : maxCount;
        var count = minCount <= 0 && most <= 0 ? "" : minCount == most ? Short(most) : $"{Short(minCount)}~{Short(most)}";
        var content = ShowStarred(equipmentData.chipName, count);
        content.weaponNode.reload(equipmentData);
        content.showChip.SelectedIndex = 1;
    }

    /// <summary>For chips that make any piece of their kind.</summary>
    private WeaponItemNode ShowChips(EquipmentChip chip, string count)
    {
        var content = ShowStarred(chip.name, count);
        content.showChip.SelectedIndex = 1;
        content.weaponNode.setStar(chip.quality);
        content.weaponNode.iconNode.Url = PictureOf(ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, chip.resourceType));
        return content;
    }

    private WeaponItemNode ShowStarred(string name, string count)
    {
        var content = loadContentNode<WeaponItemNode>(WeaponItemNode.URL);
        (content.countLabel.Text, content.countLabel.Visible, nameLabel.Text) = (count, count.Length > 0, name);
        return content;
    }
}
