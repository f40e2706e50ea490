namespace Game.Modes;

/// <summary>The base of windows between two waves with up to three cards, of which the player must choose one.</summary>
/// <param name="callBack">Called after the choice. It may set the window's <see cref="IBattleWindow.nextWindow"/>.</param>
public abstract class TrialChoiceWindow<T, TView>(Action<IBattleWindow>? callBack) : BattleWindow<T, TView>
    where T : UIComponent where TView : UIComponent
{
    private bool isEmpty;

    public override bool CanAppQuit => false;

    protected BattleStageObject Stage => educationNode.battleObject.stageObj;

    protected abstract Transition Opening { get; }

    public override void CloseBtnEvent()
    {
        callBack?.Invoke(this);
        Leave();
    }

    protected override void OnInit()
    {
        base.OnInit();
        EndWithRun();
    }

    protected override void DoShowAnimation()
    {
        BackgroundAlpha = 0.9f;
        DarkenBattle();
        Opening.Play(OnShown);
    }

    protected override void OnShown()
    {
        base.OnShown();
        if (isEmpty)
            CloseBtnEvent(); // nothing to tap, and the battle waits for it
    }

    /// <summary>Called after the callback.</summary>
    protected virtual void Leave() => base.CloseBtnEvent();

    /// <summary>Shows each offer on a card, and hides the remaining cards.</summary>
    protected void Deal<TCell, TOffer>(TCell[] cells, Controller bookCount, List<TOffer> offer, Action<TCell, TOffer> reload)
        where TCell : UIComponent
    {
        isEmpty = offer.Count == 0;
        bookCount.SelectedPage = offer.Count >= cells.Length ? "3" : "2";
        foreach (var (index, cell) in cells.Index())
        {
            cell.Visible = index < offer.Count;
            if (index < offer.Count)
                reload(cell, offer[index]);
        }
    }

    /// <summary>Only the first tap counts. The other cards disappear, and the window closes after the chosen one.</summary>
    protected void Pick(UIComponent cell, Transition chooseAni, Action learn)
    {
        if (!Touchable)
            return;

        Touchable = false;
        learn();
        foreach (var child in viewNode.Children)
            child.Visible = child == cell;
        chooseAni.Play(CloseBtnEvent);
    }
}
