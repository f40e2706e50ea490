using System.Runtime.CompilerServices;

namespace Game.Battle;

/// <summary>
/// The base of the states of the hero, foes and friends. A state works until it calls <see cref="stateOver"/>; then the next one
/// follows. A state with several phases puts the actions of each into <see cref="statusActions"/> and the other dictionaries, and
/// enters a phase by setting <see cref="baseStatus"/>. With <see cref="StatusTypeAttribute{T}"/>, all these have the type of its phases.
/// </summary>
public abstract class UnitBaseState : State
{
    private UnitStateStatus _stateStatus;

    public UnitStateStatus stateStatus
    {
        get => _stateStatus;
        protected set
        {
            if (value == _stateStatus)
                return;

            _stateStatus = value;
            if (value == UnitStateStatus.Stay)
                runStateStayAction();
        }
    }

    /// <summary>The phases. Null unless <see cref="needStatusObject"/> is true.</summary>
    public StatusObject<int> statusObject { get; private set; } = null!;

    /// <summary>The clock of the current phase. Entering a phase starts it, if the phase lasts a number of seconds.</summary>
    protected PhaseClock Clock { get; } = new();

    public int baseStatus
    {
        get => statusObject.status;
        set => statusObject.status = value;
    }

    /// <summary>Actions for entering a phase.</summary>
    public Dictionary<int, Action> statusActions => statusObject.statusActions;

    /// <summary>Actions for each frame of a phase.</summary>
    public Dictionary<int, Action<float>> updateActions => statusObject.updateActions;

    /// <summary>Actions for each physics step of a phase.</summary>
    public Dictionary<int, Action<float>> fixUpdateActions => statusObject.fixUpdateActions;

    /// <summary>Actions for leaving a phase; they get the next one.</summary>
    public Dictionary<int, Action<int>> leaveActions => statusObject.leaveActions;

    public bool isStateOver => _stateStatus == UnitStateStatus.Over;

    /// <summary>The figure whose animation events the state gets.</summary>
    public virtual SkeletonAnimation? sa => null;

    public virtual bool needStatusObject => true;

    /// <summary>Whether the state stops hurt animations that are still playing.</summary>
    public virtual bool stopHurtAnime => false;

    /// <summary>The state that follows when this one is over; empty if other code decides that.</summary>
    public virtual string nextStateType => "";

    public virtual string _nextStateType => "";

    /// <summary>Whether <see cref="AnimationEvent"/> is called.</summary>
    public virtual bool needAnimationEvent => false;

    /// <summary>Whether <see cref="AnimationComplete"/> is called.</summary>
    public virtual bool needAnimationComplete => false;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        if (needStatusObject)
            statusObject = new StatusObject<int>(Clock);
    }

    public override void DidEnter(State? previous)
    {
        loadConfig();
        Log.Info($"DidEnter:{stateType}, previousState:{previous?.stateType}");
        statePrepare();
        if (needAnimationEvent && sa != null)
            sa.state.EventReached += OnAnimationEvent;
        if (needAnimationComplete && sa != null)
            sa.state.Completed += OnAnimationComplete;
        if (stopHurtAnime)
            stopHurtMixAnime();
    }

    public override void Update(float dt)
    {
        if (needStatusObject)
            statusObject.update(dt);
    }

    public override void FixUpdate(float dt)
    {
        if (needStatusObject)
            statusObject.fixUpdate(dt);
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (needAnimationEvent && sa != null)
            sa.state.EventReached -= OnAnimationEvent;
        if (needAnimationComplete && sa != null)
            sa.state.Completed -= OnAnimationComplete;
        if (needStatusObject)
            baseStatus = 0;
        unloadConfig();
        Log.Info($"WillExit:{stateType}");
    }

    public override void Dispose()
    {
        if (needStatusObject)
            statusObject.clearAction();
        base.Dispose();
    }

    public virtual void loadConfig() { }

    public virtual void unloadConfig() { }

    public virtual void statePrepare() => stateStatus = UnitStateStatus.Prepare;

    /// <summary>Ends the state's work, so that the next state can follow.</summary>
    public virtual void stateOver() => stateStatus = UnitStateStatus.Stay;

    public virtual void stopHurtMixAnime()
    {
        if (unit.skillManager.getSkillByTag("MixDisplay") is UnitHurtMixSkill skill)
            skill.removeAllMixAnimation();
    }

    public virtual void AnimationEvent(AnimationTrack track, AnimationEvent happened) { }

    public virtual void AnimationComplete(AnimationTrack track) { }

    public virtual void runStateStayAction()
    {
        var next = nextStateType;
        Log.Info($"stateType:{stateType}, nextStateType:{next}");
        if (next.Length > 0)
            machine.TryEnter(next);
        _stateStatus = UnitStateStatus.Over;
    }

    /// <summary>Ends the state's work, so that the next state need not wait for a state that cannot end by itself.</summary>
    protected internal override void OnBroken() => stateOver();

    /// <summary>Enters another phase when the time is up.</summary>
    protected void GoOn(float dt, int next) => statusObject.GoOn(dt, next);

    protected void GoOn<T>(float dt, T next) where T : struct, Enum => GoOn(dt, Unsafe.BitCast<T, int>(next));

    protected void OnAnimationEvent(Skeleton figure, AnimationTrack track, AnimationEvent happened) =>
        machine.TellCurrent(static (state, news) => ((UnitBaseState)state).AnimationEvent(news.track, news.happened), (track, happened));

    private void OnAnimationComplete(Skeleton figure, AnimationTrack track) =>
        machine.TellCurrent(static (state, track) => ((UnitBaseState)state).AnimationComplete(track), track);
}
