namespace Game.Screens;

/// <summary>A part of the screen that is waiting for its update.</summary>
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
