namespace TrialUI;

/// <summary>The levels of a scored trial in a row. At first the player's own is in the middle; a tap scrolls to another one.</summary>
public sealed class ScoreLadder
{
    private readonly UIList list;
    private readonly Action<TrialScoreRewardConfig> onStep;
    private TrialScoreRewardConfig? inView;

    /// <param name="onStep">Gets the level in the middle.</param>
    public ScoreLadder(UIList list, TrialData trialData, Scope scope, Action<TrialScoreRewardConfig> onStep)
    {
        (this.list, this.onStep) = (list, onStep);
        var steps = trialData.config.scoreRewardList;
        list.ChooseItem = index => index == 0 || index > steps.Count ? ChipTrialLadderEnd.URL : ChipTrialStageCellNode.URL;
        list.RenderItem = (index, item) =>
        {
            (item as ChipTrialStageCellNode)?.reload(trialData, steps[index - 1]);
            (item as ChipTrialLadderEnd)?.end.SelectedPage = index == 0 ? "start" : "goal";
        };
        list.ItemCount = steps.Count + 2;
        foreach (var cell in Cells)
            scope.On(cell.Clicked, () => Centre(cell, animate: true));
        list.LayoutNow();
        scope.On(list.Scroll!.Scrolled, onListScroll);
        if (Cells.FirstOrDefault(static cell => cell.isHalf) is { } best)
            Centre(best, animate: false);
        onListScroll();
    }

    private IEnumerable<ChipTrialStageCellNode> Cells => list.Children.OfType<ChipTrialStageCellNode>();

    private void Centre(ChipTrialStageCellNode cell, bool animate) => list.Scroll!.SetPos(MiddleAt(cell), 0, animate);

    /// <summary>The scroll position at which this cell is in the middle.</summary>
    private float MiddleAt(UIObject cell) => cell.X + (cell.Width - list.Width) / 2;

    private void onListScroll()
    {
        var step = Cells.MinBy(cell => Math.Abs(MiddleAt(cell) - list.Scroll!.PosX))?.cfg;
        if (step == null || step == inView)
            return;

        inView = step;
        onStep(step);
    }
}
