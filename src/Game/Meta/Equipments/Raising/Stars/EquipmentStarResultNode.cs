namespace EquipmentUI;

/// <summary>Shows what the new star has changed.</summary>
public partial class EquipmentStarResultNode
{
    public void reload(EquipmentInstance instance, List<EquipmentUpgradeLabelData> labelDataList, Action? callBack)
    {
        Scope.Renew();
        titleLabel.Text = LocalizedUtils.StringForKey("升星成功");
        nameLabel.Text = instance.name;
        propertyList.Fill<EquipmentStarPropertyLabel, EquipmentUpgradeLabelData>(labelDataList, EquipmentUpgradeLabelData.Show);
        propertyList.ResizeToFit();
        Scope.On(btn.Clicked, () => callBack?.Invoke());
    }
}
