using System.Runtime.CompilerServices;

namespace Game.Core;

/// <summary>
/// A small state machine. Its owner sets the actions for entering, leaving and updating each status, then changes
/// <see cref="status"/> and calls the updates every frame.
/// </summary>
/// <param name="clock">The owner's clock, if it has one already.</param>
public sealed partial class StatusObject<S>(PhaseClock? clock = null) where S : struct
{
    private static readonly S NoStatus = Unsafe.BitCast<int, S>(-1);

    private S _status;

    /// <summary>Raised after every change. If entering a status leads on to another one, that one is raised twice.</summary>
    public event Action<S>? statusChangeEvent;

    /// <summary>Called when a status is entered.</summary>
    public Dictionary<S, Action> statusActions { get; } = [];

    /// <summary>Called in every physics step.</summary>
    public Dictionary<S, Action<float>> fixUpdateActions { get; } = [];

    /// <summary>Called in every frame.</summary>
    public Dictionary<S, Action<float>> updateActions { get; } = [];

    /// <summary>Called when a status is left, with the next one.</summary>
    public Dictionary<S, Action<S>> leaveActions { get; } = [];

    /// <summary>Called in every frame of a status without an update action.</summary>
    public Action<float>? defaultUpdateAction { get; set; }

    /// <summary>If false, setting the current status again leaves and enters it.</summary>
    public bool ignoreSameState { get; set; }

    public S status
    {
        get => _status;
        set
        {
            if (ignoreSameState && Same(value, _status))
                return;

            if (!Same(_status, NoStatus))
                leaveActions.GetValueOrDefault(_status)?.Invoke(value);
            _status = value;
            if (!Same(value, NoStatus))
                statusActions.GetValueOrDefault(value)?.Invoke();
            statusChangeEvent?.Invoke(_status);
        }
    }

    /// <summary>Entering a status starts it, if the status lasts a number of seconds; its updates call <see cref="GoOn"/>.</summary>
    public PhaseClock Clock { get; } = clock ?? new PhaseClock();

    /// <summary>Enters the next status when the time is up.</summary>
    public void GoOn(float dt, S next)
    {
        if (Clock.Passed(dt))
            status = next;
    }

    public void update(float dt)
    {
        if (!Same(_status, NoStatus))
            updateActions.GetValueOrDefault(_status, defaultUpdateAction!)?.Invoke(dt);
    }

    public void fixUpdate(float dt)
    {
        if (!Same(_status, NoStatus))
            fixUpdateActions.GetValueOrDefault(_status)?.Invoke(dt);
    }

    /// <summary>Removes all actions; status and listeners stay.</summary>
    public void clearAction()
    {
        defaultUpdateAction = null;
        statusActions.Clear();
        fixUpdateActions.Clear();
        updateActions.Clear();
        leaveActions.Clear();
    }

    private static bool Same(S one, S other) => EqualityComparer<S>.Default.Equals(one, other);
}
