namespace Game.Core;

/// <summary>
/// A small state machine. Its owner sets the actions for entering, leaving and updating each status, then changes
/// <see cref="status"/> and calls the updates every frame.
/// </summary>
public sealed class StatusObject
{
    private const int NoStatus = -1;

    private int _status;
    private float waited;
    private float waitTime;

    /// <summary>Raised after every change. If entering a status leads on to another one, that one is raised twice.</summary>
    public event Action<int>? statusChangeEvent;

    /// <summary>Called when a status is entered.</summary>
    public Dictionary<int, Action> statusActions { get; } = [];

    /// <summary>Called in every physics step.</summary>
    public Dictionary<int, Action<float>> fixUpdateActions { get; } = [];

    /// <summary>Called in every frame.</summary>
    public Dictionary<int, Action<float>> updateActions { get; } = [];

    /// <summary>Called when a status is left, with the next one.</summary>
    public Dictionary<int, Action<int>> leaveActions { get; } = [];

    /// <summary>Called in every frame of a status without an update action.</summary>
    public Action<float>? defaultUpdateAction { get; set; }

    /// <summary>If false, setting the current status again leaves and enters it.</summary>
    public bool ignoreSameState { get; set; }

    public int status
    {
        get => _status;
        set
        {
            if (ignoreSameState && value == _status)
                return;

            if (_status != NoStatus)
                leaveActions.GetValueOrDefault(_status)?.Invoke(value);
            _status = value;
            if (value != NoStatus)
                statusActions.GetValueOrDefault(value)?.Invoke();
            statusChangeEvent?.Invoke(_status);
        }
    }

    /// <summary>Progress of <see cref="Wait"/>, from 0 to 1.</summary>
    public float ShareWaited => waited < waitTime ? waited / waitTime : 1;

    /// <summary>Starts a status that lasts a number of seconds; its updates call <see cref="GoOnAfterWait"/>.</summary>
    public void Wait(float seconds) => (waited, waitTime) = (0, seconds);

    public void GoOnAfterWait(float dt, int next)
    {
        waited += dt;
        if (waitTime <= waited)
            status = next;
    }

    public void update(float dt)
    {
        if (_status != NoStatus)
            updateActions.GetValueOrDefault(_status, defaultUpdateAction!)?.Invoke(dt);
    }

    public void fixUpdate(float dt)
    {
        if (_status != NoStatus)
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

    public void clearStatus() => status = NoStatus;
}
