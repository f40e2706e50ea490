using EducationUI;

namespace Game.Battle;

/// <summary>
/// One way in which a unit behaves, such as approaching or being stunned. One state is current and gets the unit's events; the
/// <see cref="StateMachine"/> changes it. If a state throws an exception, it ends and the battle goes on.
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

    /// <summary>The name under which the state is entered.</summary>
    public virtual string stateType => "";

    public virtual string sourceStateType => "";

    public virtual CheckNextStateType checkNextStateType => CheckNextStateType.Valid;

    /// <summary>Whether the unit may show hurt animations on top of the state's own.</summary>
    public virtual bool canMix => true;

    /// <summary>Whether the state was left or threw an exception. Until it is entered again, it gets no events.</summary>
    internal bool Over { get; set; }

    public virtual void Init(StateMachine machine)
    {
        this.machine = machine;
        validNextStates = [];
        unvalidNextStates = [];
    }

    /// <param name="next">Null for an unknown state.</param>
    public virtual bool IsValidNextState(State? next) => checkNextStateType switch
    {
        CheckNextStateType.Valid => next != null && validNextStates.Contains(next.stateType),
        CheckNextStateType.Unvalid => next != null && !unvalidNextStates.Contains(next.stateType),
        _ => true,
    };

    /// <summary>The check that applies while this state is about to be entered itself.</summary>
    public virtual bool IsValidNextStateWhenNext(State? next) => IsValidNextState(next);

    public abstract void DidEnter(State? previous);

    public virtual void Update(float dt) { }

    public virtual void FixUpdate(float dt) { }

    public virtual void LateUpdate(float dt) { }

    /// <param name="next">Null when the unit leaves the field.</param>
    /// <param name="disposed">Whether the unit leaves for good.</param>
    public abstract void WillExit(State? next, bool disposed);

    public virtual void Dispose() { }

    public virtual void hurt(UnitHurtParameters parameters) { }

    public virtual void cure(double count) { }

    public virtual void click() { }

    public virtual void attackBtnTouchBeginEvent(float direction) { }

    public virtual void attackBtnTouchEndEvent(float direction) { }

    public virtual void beginContactWithEdge(Contact2D contact) { }

    /// <summary>Called when the state threw an exception, so that it can still do what must not be left out.</summary>
    protected internal virtual void OnBroken() { }
}
