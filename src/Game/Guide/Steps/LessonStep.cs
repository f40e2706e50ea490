namespace Game.Guide;

/// <summary>A step for a single guide. It prepares the screen and chooses the target; the rest is configuration.</summary>
public abstract class LessonStep : NPCGuideStep
{
    public sealed override void StepProcess()
    {
        base.StepProcess();
        Lead();
    }

    protected static T? Top<T>() where T : class => GetTopWindow() as T;

    /// <summary>Updates the tab's lock, since it may have been unlocked meanwhile.</summary>
    protected static void RefreshLock(Button tabBtn) => Ui.tabObjs.Find(tab => tab.tabBtn == tabBtn)?.reloadLockStatus();

    protected abstract void Lead();

    /// <summary>Points at a control. Without one, the guide ends.</summary>
    protected void PointAt(UIObject? control) => SetGestures(control, control, control);

    /// <summary>Points at a control later, unless the step is over by then.</summary>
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

/// <summary>A step for a single guide that prepares the screen, and then waits for the end of its animations.</summary>
public abstract class DelayLessonStep : DelayGuideStep
{
    public sealed override void StepProcess()
    {
        base.StepProcess();
        Lead();
    }

    protected abstract void Lead();
}
