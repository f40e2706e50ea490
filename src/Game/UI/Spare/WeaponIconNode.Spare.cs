namespace CommonUI;

partial class WeaponIconNode
{
    public EquipmentConfig? equipmentConfig => equipmentData?.config;

    /// <summary>Shows a stack of equal pieces, with their number instead of the name.</summary>
    public void reload(EquipmentInstance instance, int cnt)
    {
        reload(instance);
        (nameLabel.Text, hideNameLabel.SelectedIndex) = ($"x{cnt}", 0);
    }

    public void reload(ObjectConfig config, int quality) => ShowCostume(config.ShowUrl, config.Title, quality);
}
