namespace Game.Meta;

/// <summary>The item window, or one that opens from it. Its opener hears once that the player has closed it.</summary>
public abstract class EquipmentFamilyWindow<T, TView>(Action? callBack) : PopupWindow<T, TView>
    where T : UIComponent where TView : UIComponent
{
    protected bool IsClosed { get; private set; }

    /// <summary>What the tutorial hears when it closes.</summary>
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
