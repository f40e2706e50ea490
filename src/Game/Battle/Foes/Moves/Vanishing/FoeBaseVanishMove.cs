namespace Game.Battle;

/// <summary>
/// The foe vanishes and appears elsewhere, and then walks as usual. Before it walks, only its end or a change of shape interrupts
/// it.
/// </summary>
public abstract class FoeBaseVanishMove : FoeMove
{
    public override bool canMix => !enemy.isHidden;
    public override bool stopHurtAnime => true;
    public override bool TakesOverHidden => true;

    /// <summary>The foe is vanishing, away, or appearing.</summary>
    protected abstract bool Vanishes { get; }

    public override bool IsValidNextState(State? next) => baseStatus == FoeMoveStatus.None ? EndsOrReshapes(next) : next != null;

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            HideByState(false);
        base.WillExit(next, disposed);
    }

    public override void onUnitChanged()
    {
        if (Vanishes)
            target = null;
        else
            base.onUnitChanged();
    }

    protected override bool IsShownBy(string moment) => FoeHop.Shows(moment);

    /// <summary>Whether the foe has only just made its first entrance.</summary>
    protected bool IsNewAfter(State? previous) => previous?.sourceStateType == Prepare && enemyData.stage == 1;
}
