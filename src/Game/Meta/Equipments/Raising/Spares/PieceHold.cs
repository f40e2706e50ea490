namespace Game.Meta;

/// <summary>Opens the description of a cell's piece when a finger stays on the cell.</summary>
internal sealed class PieceHold
{
    public PieceHold(UIObject cell, Func<EquipmentInstance?> shown)
    {
        var gesture = new LongPressGesture(cell) { Trigger = 0.5f };
        cell.TouchBegan.Add(() => IsHeld = false);
        gesture.Fired.Add(() =>
        {
            if (IsHeld || shown() is not { } piece)
                return;

            IsHeld = true;
            PopupManager.Instance.ShowWindow(new ItemInfoWindow(new SimpleRewardConfig(piece)));
        });
        gesture.Ended.Add(() => UIAction.runDelayAction(cell, 0, () => IsHeld = false));
    }

    /// <summary>Still true during the click that ends the hold, so that the click doesn't choose the piece.</summary>
    public bool IsHeld { get; private set; }
}
