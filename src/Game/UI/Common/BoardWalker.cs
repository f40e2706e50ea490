namespace Game.UI;

/// <summary>
/// The hero on a ring of cells, who hops from one to the next. His position moves while the animation has him in the air. The layout needs
/// "graph", "arrow" and the controller "page".
/// </summary>
public abstract class BoardWalker : UIComponent
{
    private const float GlideTime = 7 / 30f;

    private SkeletonAnimation heroSa = null!;
    private IReadOnlyList<UIObject> cells = [];
    private Action? stopped;
    private bool isGliding;
    private float moveTime, currentDelay, moveDelay, currentMoveDelay;
    private Vector2 startVec;

    /// <summary>The cell on which he stands or is about to land.</summary>
    public int index { get; private set; }

    public bool IsHopping { get; private set; }

    /// <summary>Remaining hops; negative ones lead backwards.</summary>
    protected int step { get; private set; }

    protected abstract float FigureScale { get; }

    /// <summary>Whether he stops on this cell although hops are left.</summary>
    protected virtual bool WaitsHere => false;

    private Graph Figure => GetChild<Graph>("graph")!;

    private Vector2 targetVec => cells[index].Position + cells[index].Size / 2;

    public void updateDice(float dt)
    {
        if (!IsHopping)
            return;

        if (isGliding)
        {
            currentMoveDelay += dt;
            Position = Vector2.Lerp(startVec, targetVec, Math.Clamp(currentMoveDelay / moveDelay, 0, 1));
        }

        currentDelay += dt;
        if (currentDelay < moveTime)
            return;

        if (WaitsHere)
            Stop();
        else
            GoOn();
    }

    protected override void OnCreated()
    {
        heroSa = SkeletonAnimation_Init.getSkeletonAnimationGGraph("eft_ui_14", Figure, FigureScale)!;
        heroSa.state.EventReached += (_, _, reached) => OnAnimationEvent(reached.Name);
    }

    /// <summary>The direction of the next hop: "left", "up", "right" or "bottom".</summary>
    protected abstract string Facing();

    protected void StandOn(IReadOnlyList<UIObject> ring, int cell)
    {
        (cells, index) = (ring, cell % ring.Count);
        Stand();
    }

    protected void Walk(int hops, float secondsEach, Action onStop)
    {
        (step, moveTime, stopped) = (hops, secondsEach, onStop);
        GoOn();
    }

    protected void GoOn()
    {
        if (step == 0)
        {
            Stop();
            return;
        }

        var direction = Math.Sign(step);
        step -= direction;
        index = (index + direction + cells.Count) % cells.Count;
        (IsHopping, isGliding, currentDelay, startVec) = (true, false, 0, Position);
        heroSa.timeScale = heroSa.setAnimation("walk", false) / moveTime;
        Face();
    }

    private void Land()
    {
        (isGliding, Position) = (false, targetVec);
        GameSoundManager.playSFX("BoardStep");
    }

    private void Stop()
    {
        Stand();
        stopped?.Invoke();
    }

    private void Stand()
    {
        IsHopping = false;
        heroSa.timeScale = 1;
        heroSa.setAnimation("hold", true);
        Position = targetVec;
        Face();
    }

    private void Face()
    {
        var facing = Facing();
        GetController("page")!.SelectedPage = facing;
        GetChild("arrow")!.Visible = !IsHopping;
        Figure.ScaleX = facing is "left" or "up" ? -Figure.ScaleY : Figure.ScaleY;
    }

    private void OnAnimationEvent(string name)
    {
        if (name == "event.move.start")
            (isGliding, currentMoveDelay, moveDelay) = (true, 0, GlideTime / heroSa.timeScale);
        else if (name == "event.move.stop" && IsHopping)
            Land();
    }
}
