using EducationUI;

namespace Game.Battle;

/// <summary>
/// One way in which a unit behaves, such as walking up or lying stunned. One of its states is current, and hears what happens to the
/// unit; the <see cref="StateMachine"/> changes them. A state that throws is over, and the battle goes on.
/// </summary>
public abstract partial class State : NSObject
{
    public StateMachine machine { get; private set; } = null!;

    public HashSet<string> validNextStates { get; private set; } = [];

    public HashSet<string> unvalidNextStates { get; private set; } = [];

    public Unit unit => machine.unit;

    public EducationNode mainNode => unit.mainNode;

    public EducationData mainData => unit.mainData;

    public UnitManager unitMgr => unit.unitMgr;

    public BattleScene battleScene => unit.battleScene;

    public CCNode battleNode => unit.battleNode;

    public BattleObject battleObject => unit.battleObject;

    /// <summary>By this name it is entered.</summary>
    public virtual string stateType => "";

    public virtual string sourceStateType => "";

    public virtual CheckNextStateType checkNextStateType => CheckNextStateType.Valid;

    /// <summary>Whether the unit shows that it is hurt while it goes on with what it does.</summary>
    public virtual bool canMix => true;

    /// <summary>It was left, or threw: it hears nothing more until it is entered again.</summary>
    internal bool Over { get; set; }

    public virtual void Init(StateMachine machine)
    {
        this.machine = machine;
        validNextStates = [];
        unvalidNextStates = [];
    }

    /// <param name="next">None for an unknown state.</param>
    public virtual bool IsValidNextState(State? next) => checkNextStateType switch
    {
        CheckNextStateType.Valid => next != null && validNextStates.Contains(next.stateType),
        CheckNextStateType.Unvalid => next != null && !unvalidNextStates.Contains(next.stateType),
        _ => true,
    };

    /// <summary>Asked while this state is about to be entered itself.</summary>
    public virtual bool IsValidNextStateWhenNext(State? next) => IsValidNextState(next);

    public abstract void DidEnter(State? previous);

    public virtual void Update(float dt) { }

    public virtual void FixUpdate(float dt) { }

    public virtual void LateUpdate(float dt) { }

    /// <param name="next">None when the unit goes.</param>
    /// <param name="disposed">The unit goes for good.</param>
    public abstract void WillExit(State? next, bool disposed);

    public virtual void Dispose() { }

    public virtual void hurt(UnitHurtParameters parameters) { }

    public virtual void cure(double count) { }

    public virtual void click() { }

    public virtual void attackBtnTouchBeginEvent(float direction) { }

    public virtual void attackBtnTouchEndEvent(float direction) { }

    public virtual void beginContactWithEdge(Contact2D contact) { }

    /// <summary>The state threw. Here it can still see to what must not be left undone.</summary>
    protected internal virtual void OnBroken() { }
}
