namespace DiceUI;

/// <summary>The figure that walks on a dice board. He waits on the start until the board has been dealt anew.</summary>
public sealed partial class DiceAZhaiNode : BoardWalker
{
    private const float WalkTime = 2;
    private const float SlowestHop = 0.6f;
    private const int CellsOfASide = 4;

    private Action<bool>? callback;

    protected override float FigureScale => 1.25f;

    protected override bool WaitsHere => index == 0;

    public void reload(IReadOnlyList<UIObject> rewardNodes, int index) => StandOn(rewardNodes, index);

    /// <param name="callback">Called at every stop; true when the figure has reached the start.</param>
    public void moveToIndex(int step, Action<bool> callback)
    {
        this.callback = callback;
        var hops = step < 0 ? Math.Max(step, 1 - index) : step; // never back onto the start
        Walk(hops, Math.Min(WalkTime / Math.Max(Math.Abs(hops), 1), SlowestHop), () => callback(index == 0));
    }

    public void continueMove()
    {
        if (step == 0)
            callback?.Invoke(false);
        else
            GoOn();
    }

    protected override string Facing() => (index / CellsOfASide) switch { 0 => "left", 1 => "up", 2 => "right", _ => "bottom" };
}
