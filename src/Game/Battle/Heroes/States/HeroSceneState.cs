namespace Game.Battle;

/// <summary>
/// The place changes around the hero. Meanwhile he is hidden, and a separate figure leaps and lands in his place. Foes, friends
/// and bullets stay behind.
/// </summary>
public abstract class HeroSceneState : HeroBaseState
{
    private static readonly int[] StayBehind =
        [UnitGroup.Foe, UnitGroup.FoeBullet, UnitGroup.HeroBullet, UnitGroup.Npc, UnitGroup.NpcBullet];

    private const float CloseView = 0.2f;

    private Vector2 cameraPos;
    private Vector2 heroPos;
    private float deadZone;
    private float softZone;
    private bool holdsCamera;

    public override string nextStateType => HeroHold;

    /// <summary>The figure; null if it is missing. Then only the time passes.</summary>
    protected SkeletonAnimation? Figure { get; private set; }

    protected virtual float TimeScale => 1;

    /// <summary>False once the battle has turned to something else, such as a trial: what the hero waits for would never come.</summary>
    protected abstract bool MayGoOn { get; }

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        validNextStates.Add(HeroHold);
        Figure = AddFigure("hero1", battleScene.heroNode, SortingLayer.Unit);
    }

    public override void DidEnter(State? previous)
    {
        statePrepare();
        ShowHeroes(false);
        hero.increaseHidden();
        hero.increaseHideUI();
        if (Figure != null)
        {
            hero.heroNode.Dress(Figure);
            Figure.visible = true;
            Figure.scaleX = hero.scaleX;
        }

        Follow();
        foreach (var group in StayBehind)
            unitMgr.deleteUnitsByDirty(group);
        Enter(1);
    }

    public override void Update(float dt)
    {
        if (MayGoOn)
            base.Update(dt);
        else
            stateOver();
    }

    public override void WillExit(State? next, bool disposed)
    {
        baseStatus = 0;
        Figure?.visible = false;
        if (disposed)
            return;

        LetCameraGo();
        hero.decreaseHideUI();
        hero.decreaseHidden();
        ShowHeroes(true);
    }

    public override void Dispose()
    {
        Figure?.removeFromParent();
        Figure = null;
        base.Dispose();
    }

    protected static SkeletonAnimation? AddFigure(string key, CCNode parent, string layer)
    {
        var made = parent.PutFigure(key, default, layer, sorted: layer == SortingLayer.Unit);
        made?.visible = false;
        return made;
    }

    /// <param name="carry">Seconds by which the phase before exceeded its length.</param>
    protected void Enter(int phase, float carry = 0)
    {
        Clock.Elapsed = carry;
        baseStatus = phase;
    }

    protected float Play(string anime, bool loop = false) => SkeletonAnimation.SetAnimation(Figure, anime, loop);

    /// <summary>Defines a phase. If it lasts a number of seconds, entering it sets the clock's length; else it waits for an event.</summary>
    protected void Phase(int phase, Action? enter, int next = 0, Action<float>? during = null)
    {
        if (enter != null)
            statusActions[phase] = enter;
        if (next == 0)
            return;

        updateActions[phase] = dt =>
        {
            var over = Clock.Passed(dt * TimeScale);
            during?.Invoke(Clock.Progress);
            if (over)
                Enter(next, Clock.Elapsed - Clock.Length);
        };
    }

    /// <summary>Moves the hero this far above the place where he stood at <see cref="HoldCamera"/>.</summary>
    protected void LiftTo(float height) => MoveTo(heroPos + new Vector2(0, height));

    protected void MoveTo(Vector2 place)
    {
        hero.footCenter = place;
        Follow();
    }

    protected virtual void Follow()
    {
        Figure?.xy = hero.footCenter;
    }

    /// <summary>Lets the camera glide to the hero and follow him on his way up. When he is back, it returns to the ground.</summary>
    protected void HoldCamera()
    {
        heroPos = hero.footCenter;
        if (BattleCameraRig.Current?.BattleCamera is not { } camera)
            return;

        holdsCamera = true;
        cameraPos = camera.Position;
        (deadZone, softZone) = (camera.DeadZoneHeight, camera.SoftZoneHeight);
        (camera.DeadZoneHeight, camera.SoftZoneHeight) = (CloseView, 1);
    }

    /// <summary>Keeps the hero in the middle of the view, however fast he moves.</summary>
    protected static void KeepCameraClose() => BattleCameraRig.Current?.BattleCamera?.SoftZoneHeight = CloseView;

    protected void LetCameraGo()
    {
        if (heroPos != default)
            hero.footCenter = heroPos;
        heroPos = default;
        if (!holdsCamera || BattleCameraRig.Current?.BattleCamera is not { } camera)
            return;

        holdsCamera = false;
        camera.ForcePosition(new Vector2(cameraPos.X, camera.Position.Y)); // it sinks back to the ground by itself
        (camera.DeadZoneHeight, camera.SoftZoneHeight) = (deadZone, softZone);
    }

    /// <summary>Also hides his shadows, which would hang in the air while the places pass.</summary>
    private void ShowHeroes(bool visible)
    {
        foreach (var each in unitMgr.heroes)
            each.visible = visible;
    }
}
