using System.Collections;

namespace Engine.Scenes;

/// <summary>
/// Behaviour of a scene object. Override the callbacks that are needed; the others cost nothing. An exception in a callback is logged and
/// stops neither the frame nor the other components.
/// </summary>
public abstract class Component : IMortal
{
    private bool enabled = true;
    private bool dying;

    /// <summary>The object that carries this component; set before <see cref="OnCreated"/>.</summary>
    public SceneObject Owner { get; private set; } = null!;

    public Transform Transform => Owner.Transform;

    public bool Destroyed { get; private set; }

    /// <summary>Switches this component on and off. It also needs an active object to work.</summary>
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

    /// <summary>Whether it is enabled and its object active: then it gets frame callbacks.</summary>
    public bool IsWorking { get; private set; }

    internal bool Started { get; set; }

    /// <summary>Counts enablings over all components: the order within a pass.</summary>
    internal long EnabledAs { get; private set; }

    /// <summary>Order of the types within a pass: 0 for the battle scene, 200 for figures, 100 for most others.</summary>
    protected internal virtual int PassOrder => 100;

    public T? Get<T>() where T : class => Owner.Get<T>();

    /// <summary>Starts a routine that ends with this component. Its first part runs at once, the rest in later frames.</summary>
    public Routine StartRoutine(IEnumerator steps) => Routines.Start(this, steps);

    public void StopRoutines() => Routines.StopAll(this);

    /// <summary>Called within <c>Add</c>, also on an inactive object.</summary>
    protected virtual void OnCreated() { }

    protected virtual void OnEnabled() { }

    /// <summary>Called once, before the first frame callback.</summary>
    protected virtual void OnStarted() { }

    /// <summary>Called in every physics step, before the bodies move.</summary>
    protected virtual void OnFixedStep() { }

    protected virtual void OnFrame() { }

    protected virtual void OnLateFrame() { }

    protected virtual void OnDisabled() { }

    /// <summary>Called while the object's children still exist.</summary>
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

    /// <summary>Marks a component as destroyed that was added to a destroyed object. It never works.</summary>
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
