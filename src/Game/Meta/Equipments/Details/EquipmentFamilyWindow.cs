namespace Game.Meta;

/// <summary>Base of the item window and the windows that open from it. Runs the callback when the player closes it.</summary>
public abstract class EquipmentFamilyWindow<T, TView>(Action? callBack) : PopupWindow<T, TView>
    where T : UIComponent where TView : UIComponent
{
    protected bool IsClosed { get; private set; }

    /// <summary>The notification that closing the window sends to the tutorial; null for none.</summary>
    protected virtual string? CloseNotification => null;

    public override void CloseBtnEvent()
    {
        if (IsClosed)
            return;

        IsClosed = true;
        if (CloseNotification != null)
            GuideDataHandler.PostNotification(CloseNotification);
        callBack?.Invoke();
        base.CloseBtnEvent();
    }
}
