namespace TourUI;

/// <summary>The walker. He hops from stone to stone, and glides while his animation has him in the air.</summary>
public partial class TourAZhaiNode
{
    private const float moveTime = 0.3f;
    private const float GlideTime = 7 / 30f;
    private const float FigureScale = 1.4f;

    private SkeletonAnimation heroSa = null!;
    private List<TourRewardNode> rewardNodes = [];
    private Action? callback;
    private bool isGliding;
    private float currentDelay, moveDelay, currentMoveDelay;
    private Vector2 startVec;

    /// <summary>Hops still to make; negative ones lead backwards.</summary>
    private int step;

    public int index { get; private set; }
    public bool IsHopping { get; private set; }

    /// <summary>The stone on which he stands or is about to land.</summary>
    public TourRewardNode currentNode => rewardNodes[index];

    private Vector2 targetVec => currentNode.Position + currentNode.Size / 2;

    protected override void OnCreated()
    {
        heroSa = SkeletonAnimation_Init.getSkeletonAnimationGGraph("eft_ui_14", graph, FigureScale)!;
        heroSa.state.EventReached += (_, _, reached) => OnAnimationEvent(reached.Name);
    }

    public void reload(List<TourRewardNode> rewardNodes, int index)
    {
        if (IsHopping)
            return;

        (this.rewardNodes, this.index) = (rewardNodes, index % rewardNodes.Count);
        Stand();
    }

    public void moveToIndex(int step, Action callback)
    {
        (this.step, this.callback) = (step, callback);
        GoOn();
    }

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
        if (currentDelay >= moveTime)
            GoOn();
    }

    private void GoOn()
    {
        if (step != 0)
        {
            Hop();
            return;
        }

        Stand();
        callback?.Invoke();
    }

    private void Hop()
    {
        var direction = Math.Sign(step);
        step -= direction;
        index = (index + direction + rewardNodes.Count) % rewardNodes.Count;
        (IsHopping, isGliding, currentDelay, startVec) = (true, false, 0, Position);
        heroSa.timeScale = heroSa.setAnimation("walk", false) / moveTime;
        arrow.Visible = false;
        Face();
    }

    private void Stand()
    {
        IsHopping = false;
        heroSa.timeScale = 1;
        heroSa.setAnimation("hold", true);
        arrow.Visible = true;
        Position = targetVec;
        Face();
    }

    /// <summary>The ring is not square, so the larger part of the way to the next stone decides.</summary>
    private void Face()
    {
        var way = currentNode.nextNode.Position - currentNode.Position;
        page.SelectedPage = Math.Abs(way.X) > Math.Abs(way.Y) ? way.X < 0 ? "left" : "right" : way.Y < 0 ? "up" : "bottom";
        graph.ScaleX = page.SelectedPage is "left" or "up" ? -graph.ScaleY : graph.ScaleY;
    }

    private void OnAnimationEvent(string name)
    {
        if (name == "event.move.start")
            (isGliding, currentMoveDelay, moveDelay) = (true, 0, GlideTime / heroSa.timeScale);
        else if (name == "event.move.stop" && IsHopping)
            (isGliding, Position) = (false, targetVec);
    }
}
