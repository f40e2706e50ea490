namespace WishUI;

/// <summary>A piece in the choice of a wish: a tap selects it, holding it shows the description.</summary>
public partial class WishRewardCellNode
{
    private const float HoldTime = 0.5f;

    private bool inLongPress;

    public void reload(EquipmentData equipmentData, Action<EquipmentData> tapped)
    {
        Scope.Renew();
        node.reload(equipmentData);
        nameLabel.Text = equipmentData.name;
        var hold = new LongPressGesture(this) { Trigger = HoldTime };
        Scope.Defer(hold.Dispose);
        hold.Fired.Add(() => Explain(equipmentData));
        hold.Ended.Add(() => UIAction.runDelayAction(this, 0, () => inLongPress = false)); // after the tap that ends the hold
        Scope.On(Clicked, () =>
        {
            if (!inLongPress)
                tapped(equipmentData);
        });
    }

    private void Explain(EquipmentData kind)
    {
        if (inLongPress)
            return;

        inLongPress = true;
        PopupManager.Instance.ShowWindow(new ItemInfoWindow(new SimpleRewardConfig(SimpleRewardType.Equipment, kind.id, 1)));
    }
}
