namespace Game.Screens;

/// <summary>Something that waits to be drawn anew.</summary>
public sealed class EducationUITriggerObject(int key)
{
    public event Action? action;

    public int key { get; } = key;

    public bool trigger { get; set; }

    public void triggerAction()
    {
        trigger = false;
        action?.Invoke();
    }
}
