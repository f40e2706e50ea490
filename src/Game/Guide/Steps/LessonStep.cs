namespace Game.Guide;

/// <summary>A step written for one guide. It prepares the screen and says where the hand points; the rest is configuration.</summary>
public abstract class LessonStep : NPCGuideStep
{
    public sealed override void StepProcess()
    {
        base.StepProcess();
        Lead();
    }

    protected static T? Top<T>() where T : class => GetTopWindow() as T;

    /// <summary>A tab may have opened since its lock was last drawn.</summary>
    protected static void RefreshLock(Button tabBtn) => Ui.tabObjs.Find(tab => tab.tabBtn == tabBtn)?.reloadLockStatus();

    protected abstract void Lead();

    /// <summary>Without a control, the guide ends.</summary>
    protected void PointAt(UIObject? control) => SetGestures(control, control, control);

    /// <summary>Nothing happens if the step is over by then.</summary>
    protected void PointLaterAt(UIObject control, float seconds) => Running.After(seconds, () => PointAt(control));

    protected void PointAtTab(Button tabBtn)
    {
        RefreshLock(tabBtn);
        PointAt(tabBtn);
    }

    protected void PointAtSlotOf(EquipmentInstance? piece)
    {
        Ui.equipNode.tab.SelectedIndex = 0;
        PointAt(piece is { equiped: true } ? Ui.equipNode.ShowSlotOf(piece) : null);
    }
}

/// <summary>A step written for one guide that prepares the screen, and then waits for it to come to rest.</summary>
public abstract class DelayLessonStep : DelayGuideStep
{
    public sealed override void StepProcess()
    {
        base.StepProcess();
        Lead();
    }

    protected abstract void Lead();
}
