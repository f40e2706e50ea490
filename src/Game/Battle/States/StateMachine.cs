namespace Game.Battle;

/// <param name="state">The new state; null if there is no such state.</param>
public delegate void OnStateChanged(State? state);

/// <summary>
/// Holds the states of a unit and runs the current one. A requested change takes place at the next frame or physics step.
/// </summary>
public partial class StateMachine
{
    /// <summary>Raised after every change.</summary>
    public event OnStateChanged? changeStateEvent;

    public List<State> states { get; } = [];

    public State? currentState { get; private set; }

    /// <summary>The state that becomes the current one next.</summary>
    public State? nextState { get; private set; }

    public string initType { get; private set; } = "";

    public bool paused { get; set; }

    /// <summary>True from <see cref="Begin"/> until the unit leaves the field.</summary>
    public bool enabled { get; private set; }

    public Unit unit { get; set; } = null!;

    /// <summary>Replaces all states.</summary>
    /// <param name="stateTypes">Class names. A state that cannot be created is reported and left out.</param>
    /// <param name="initType">The <see cref="State.stateType"/> of the first state.</param>
    public virtual void Reload(string[] stateTypes, string initType)
    {
        states.Clear();
        foreach (var className in stateTypes)
        {
            try
            {
                var state = DataUtils.Instance.getObject<State>(className)
                    ?? throw new InvalidCastException($"{className} is no {nameof(State)}");
                state.Init(this);
                states.Add(state);
            }
            catch (Exception error)
            {
                BattleFaults.Report($"state {className}", error);
            }
        }

        this.initType = initType;
    }

    public T? GetState<T>(string type) where T : State
    {
        foreach (var state in states)
        {
            if (state.stateType == type)
                return state as T;
        }

        return null;
    }

    /// <param name="state">The first state, if it is not the one that was named in <see cref="Reload"/>.</param>
    public void Begin(State? state = null)
    {
        var first = state?.stateType ?? initType;
        if (GetState<State>(first) == null)
            BattleFaults.Report($"states of {unit.unitType}", new ArgumentException($"there is no initial state '{first}'"));

        Enter(first);
        enabled = true;
    }

    /// <summary>
    /// Requests a change, whether the current state allows it or not. An unknown type cancels an earlier request.
    /// </summary>
    public void Enter(string stateType)
    {
        nextState = GetState<State>(stateType);
        if (currentState == null)
            EnterImmediately();
    }

    public bool CanEnterState(string stateType)
    {
        var target = GetState<State>(stateType);
        return nextState?.IsValidNextStateWhenNext(target) ?? currentState?.IsValidNextState(target) ?? true;
    }

    /// <returns>False if the current state does not allow the change.</returns>
    public bool TryEnter(string stateType)
    {
        var allowed = CanEnterState(stateType);
        if (allowed)
            Enter(stateType);
        return allowed;
    }

    public void EnterImmediately()
    {
        var previous = currentState;
        Exit(disposed: false);
        currentState = nextState;
        nextState = null;
        if (currentState != null)
        {
            currentState.Over = false;
            Tell(currentState, static (state, previous) => state.DidEnter(previous), previous);
        }

        changeStateEvent?.Invoke(currentState);
    }

    public void Update(float dt)
    {
        if (paused)
            return;

        UpdateNextState(dt);
        UpdateCurrentState(dt);
    }

    /// <summary>Runs in each physics step.</summary>
    public void FixUpdate(float dt)
    {
        if (paused)
            return;

        FixUpdateNextState(dt);
        FixUpdateCurrentState(dt);
    }

    /// <summary>Runs at the end of each frame.</summary>
    public void LateUpdate(float dt)
    {
        if (!paused)
            LateUpdateCurrentState(dt);
    }

    public void UpdateNextState(float dt)
    {
        if (nextState != null)
            EnterImmediately();
    }

    public void FixUpdateNextState(float dt) => UpdateNextState(dt);

    public void UpdateCurrentState(float dt) => TellCurrent(static (state, dt) => state.Update(dt), dt);

    public void FixUpdateCurrentState(float dt) => TellCurrent(static (state, dt) => state.FixUpdate(dt), dt);

    public void LateUpdateCurrentState(float dt) => TellCurrent(static (state, dt) => state.LateUpdate(dt), dt);

    public void hurt(UnitHurtParameters parameters) => TellCurrent(static (state, parameters) => state.hurt(parameters), parameters);

    public void cure(double count) => TellCurrent(static (state, count) => state.cure(count), count);

    public void attackBtnTouchEndEvent(float direction) =>
        TellCurrent(static (state, direction) => state.attackBtnTouchEndEvent(direction), direction);

    public void beginContactWithEdge(Contact2D contact) =>
        TellCurrent(static (state, contact) => state.beginContactWithEdge(contact), contact);

    /// <summary>Stops the machine when its unit is gone. It must be reloaded before it can begin again.</summary>
    public void End(bool disposed = true)
    {
        Leave(disposed);
        foreach (var state in states)
            Tell(state, static (state, _) => state.Dispose(), 0);
        unit = null!;
        changeStateEvent = null;
    }

    /// <summary>Stops the machine when its unit leaves the field; the unit may come back with the same states.</summary>
    public void push() => Leave(disposed: true);

    /// <summary>Passes an event to the current state, unless that is over.</summary>
    internal void TellCurrent<T>(Action<State, T> hear, T news)
    {
        if (currentState is { Over: false } state)
            Tell(state, hear, news);
    }

    /// <summary>Ends a state that threw an exception.</summary>
    internal void Break(State state, Exception error)
    {
        BattleFaults.Report($"state {state.GetType().Name}", error);
        if (state.Over || state != currentState)
            return;

        state.Over = true;
        Tell(state, static (state, _) => state.OnBroken(), 0);
    }

    private void Leave(bool disposed)
    {
        enabled = false;
        nextState = null;
        Exit(disposed);
        currentState = null;
        nextState = null;
    }

    private void Exit(bool disposed)
    {
        if (currentState is not { } state)
            return;

        state.Over = true;
        Tell(state, static (state, end) => state.WillExit(end.Next, end.Disposed), (Next: nextState, Disposed: disposed));
    }

    private void Tell<T>(State state, Action<State, T> hear, T news)
    {
        try
        {
            hear(state, news);
        }
        catch (Exception error)
        {
            Break(state, error);
        }
    }
}
