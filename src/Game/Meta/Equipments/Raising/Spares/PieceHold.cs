namespace Game.Meta;

/// <summary>A finger that stays on a cell opens the description of its piece, once.</summary>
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

    /// <summary>Still true in the click that ends the hold, which is no choice.</summary>
    public bool IsHeld { get; private set; }
}
