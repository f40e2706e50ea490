using System.Collections;

namespace Engine.Scenes;

/// <summary>
/// What an object does. A component overrides the callbacks it needs; those it leaves alone cost nothing.
/// What a callback throws is logged and stops neither the frame nor the other components.
/// </summary>
public abstract class Component : IMortal
{
    private bool enabled = true;
    private bool dying;

    /// <summary>The object that carries this component; set before <see cref="OnCreated"/>.</summary>
    public SceneObject Owner { get; private set; } = null!;

    public Transform Transform => Owner.Transform;

    public bool Destroyed { get; private set; }

    /// <summary>The component's own switch. It works only while its object is active, too.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;

            enabled = value;
            RefreshWorking();
        }
    }

    /// <summary>Enabled, on an active object: gets its frame callbacks.</summary>
    public bool IsWorking { get; private set; }

    internal bool Started { get; set; }

    /// <summary>Which enabling this is, over all components: the order within a pass.</summary>
    internal long EnabledAs { get; private set; }

    /// <summary>Place within a pass: the battle scene 0, most things 100, figures 200. One value per type.</summary>
    protected internal virtual int PassOrder => 100;

    public T? Get<T>() where T : class => Owner.Get<T>();

    /// <summary>Runs a routine that belongs to this component: its first part at once, the rest in later frames.</summary>
    public Routine StartRoutine(IEnumerator steps) => Routines.Start(this, steps);

    public void StopRoutines() => Routines.StopAll(this);

    /// <summary>Inside <c>Add</c>, also on an inactive object.</summary>
    protected virtual void OnCreated() { }

    protected virtual void OnEnabled() { }

    /// <summary>Once, before the first frame callback.</summary>
    protected virtual void OnStarted() { }

    /// <summary>Every physics step, before the bodies move.</summary>
    protected virtual void OnFixedStep() { }

    protected virtual void OnFrame() { }

    protected virtual void OnLateFrame() { }

    protected virtual void OnDisabled() { }

    /// <summary>The object's children still exist here.</summary>
    protected virtual void OnDestroyed() { }

    protected virtual void OnAppPause(bool paused) { }

    protected virtual void OnAppFocus(bool focused) { }

    protected virtual void OnAppQuit() { }

    internal void AttachTo(SceneObject owner)
    {
        Owner = owner;
        Call(static component => component.OnCreated());
        RefreshWorking();
    }

    /// <summary>Added to a destroyed object: it is destroyed from the beginning, and harmless.</summary>
    internal void ComeTooLate(SceneObject owner)
    {
        Owner = owner;
        dying = Destroyed = true;
    }

    internal void RefreshWorking()
    {
        var working = enabled && !dying && Owner.ActiveInTree;
        if (working == IsWorking)
            return;

        IsWorking = working;
        if (working)
        {
            EnabledAs = Passes.Add(this);
            Call(static component => component.OnEnabled());
        }
        else
        {
            Passes.Remove(this);
            if (!Owner.ActiveInTree)
                StopRoutines();
            Call(static component => component.OnDisabled());
        }
    }

    internal void Destroy()
    {
        if (dying)
            return;

        dying = true;
        enabled = false;
        RefreshWorking();
        Call(static component => component.OnDestroyed());
        Destroyed = true;
        Routines.StopAll(this);
    }

    internal void TellStarted() => Call(static component => component.OnStarted());

    internal void TellFixedStep() => Call(static component => component.OnFixedStep());

    internal void TellFrame() => Call(static component => component.OnFrame());

    internal void TellLateFrame() => Call(static component => component.OnLateFrame());

    internal void TellPause(bool paused) => Guard.Run(OnAppPause, paused, Owner.Name);

    internal void TellFocus(bool focused) => Guard.Run(OnAppFocus, focused, Owner.Name);

    internal void TellQuit() => Call(static component => component.OnAppQuit());

    private void Call(Action<Component> callback)
    {
        try
        {
            callback(this);
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"{GetType().Name} of '{Owner.Name}'");
        }
    }
}
