using System.Runtime.CompilerServices;

namespace Game.Battle;

/// <summary>
/// An ability that shows a scene in the room's background and goes through timed phases. A breakthrough or a reset removes the
/// scene, and the next wave brings it back.
/// </summary>
/// <param name="sceneName">The key of the scene's figure.</param>
public abstract class EquipmentAbilityByScene<TScene, TStatus>(string sceneName, int priority = RoomScenePriority.Weapon)
    : EquipmentAbility
    where TScene : RoomSceneObject
    where TStatus : struct
{
    /// <summary>The phase in which every such ability begins.</summary>
    private static readonly TStatus FirstStatus = Unsafe.BitCast<int, TStatus>(1);

    /// <summary>The phase that follows when the current one's time is over.</summary>
    private TStatus? nextStatus;

    private bool sceneTakenAway;

    public TStatus status
    {
        get => Phase.Current;
        protected set => Phase.Current = value;
    }

    /// <summary>Null while the scene is not in the room.</summary>
    protected TScene? _sceneObject { get; private set; }

    protected bool WaveStands => battleObject.battleStatus == BattleStatus.WaveStay;

    protected Phases<TStatus> Phase => field ??= new(phase =>
    {
        nextStatus = null;
        EnterPhase(phase);
    });

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(battleObject, it => it.battleStopAnimeEvent += battleStopAnimeEvent);
        MakeFigures();
        status = FirstStatus;
    }

    public override void update(float dt)
    {
        base.update(dt);
        var phase = status;
        UpdatePhase(dt);
        if (EqualityComparer<TStatus>.Default.Equals(status, phase) && nextStatus is { } next && Phase.Clock.Passed(dt))
            status = next;
    }

    public override void stop(bool dispose)
    {
        removeScene();
        base.stop(dispose);
    }

    public sealed override void BattleObject_waveStayEvent()
    {
        if (stopped)
            return; // another listener of this event has just removed the ability: a borrowed sword was exchanged

        if (!sceneTakenAway)
        {
            WaveBegan();
            return;
        }

        sceneTakenAway = false;
        BringSceneBack();
    }

    public sealed override void BattleObject_breakthroughPrepareEvent()
    {
        sceneTakenAway = true;
        TakeSceneAway();
    }

    public sealed override void BattleObject_resetPrepareEvent(int aimStage) => BattleObject_breakthroughPrepareEvent();

    public virtual void battleStopAnimeEvent() { }

    protected void createScene()
    {
        if (_sceneObject != null
            || battleObject.room?.enterSceneObject(sceneName, typeof(TScene).Name, priority) is not TScene scene)
            return;

        _sceneObject = scene;
        ListenToScene(scene, Scope.Fresh(sceneName));
        scene.preapre();
    }

    /// <param name="anime">Whether the scene fades out; otherwise it disappears at once.</param>
    protected void removeScene(bool anime = true)
    {
        if (_sceneObject == null)
            return;

        battleObject.room?.exitSceneObject(_sceneObject, anime);
        Scope.Fresh(sceneName); // the room keeps the scene for its next user
        _sceneObject = null;
    }

    /// <summary>For <see cref="EnterPhase"/>: ends the phase after so many seconds and begins the next one.</summary>
    protected void After(float seconds, TStatus next) => (Phase.Clock.Length, nextStatus) = (seconds, next);

    /// <summary>
    /// Counts time only during a wave, and returns true every so many seconds. For phases without <see cref="After"/>.
    /// </summary>
    protected bool WaveStoodFor(float seconds, float dt) => WaveStands && Beat(Phase.Clock, seconds, dt);

    /// <summary>Advances a clock. When it reaches so many seconds, restarts it and returns true.</summary>
    protected static bool Beat(PhaseClock clock, float seconds, float dt)
    {
        clock.Length = seconds;
        if (!clock.Passed(dt))
            return false;

        clock.Elapsed = 0;
        return true;
    }

    /// <summary>Runs once, before the first phase.</summary>
    protected abstract void MakeFigures();

    protected abstract void EnterPhase(TStatus phase);

    /// <summary>Runs in each frame, before the phase's clock is advanced.</summary>
    protected abstract void UpdatePhase(float dt);

    protected abstract void TakeSceneAway();

    protected virtual void BringSceneBack() => status = FirstStatus;

    /// <summary>A wave began while the scene was still shown. <see cref="WaveStoodFor"/> counts anew.</summary>
    protected virtual void WaveBegan()
    {
        if (nextStatus == null)
            Phase.Clock.Elapsed = 0;
    }

    /// <param name="scope">Cleared when the scene is removed.</param>
    protected virtual void ListenToScene(TScene scene, Scope scope) { }
}
