namespace Game.Core;

/// <summary>
/// A small status machine. Its owner says what happens on entering a status, on leaving it and while it lasts, then sets
/// <see cref="status"/> and passes on its own frames.
/// </summary>
public sealed class StatusObject
{
    private const int NoStatus = -1;

    private int _status;
    private float waited;
    private float waitTime;

    /// <summary>Raised after every change. When entering a status led on to another, listeners hear of that one twice.</summary>
    public event Action<int>? statusChangeEvent;

    /// <summary>On entering.</summary>
    public Dictionary<int, Action> statusActions { get; } = [];

    /// <summary>On every physics step.</summary>
    public Dictionary<int, Action<float>> fixUpdateActions { get; } = [];

    /// <summary>On every frame.</summary>
    public Dictionary<int, Action<float>> updateActions { get; } = [];

    /// <summary>On leaving, with the status that follows.</summary>
    public Dictionary<int, Action<int>> leaveActions { get; } = [];

    /// <summary>On every frame of a status that has no action of its own.</summary>
    public Action<float>? defaultUpdateAction { get; set; }

    /// <summary>When false, setting the current status again leaves it and enters it anew.</summary>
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

    /// <summary>From 0 to 1, see <see cref="Wait"/>.</summary>
    public float ShareWaited => waited < waitTime ? waited / waitTime : 1;

    /// <summary>For a status that lasts so many seconds; its frames call <see cref="GoOnAfterWait"/>.</summary>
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

    /// <summary>Forgets all actions; status and listeners stay.</summary>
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
