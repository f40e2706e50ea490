/*
 * Counts the foe out as leaving, hides it, and removes it once its animation is over. Setting
 * status runs the phase's action through Phase and EnterPhase, and Update only goes from Anime to
 * Over when Clock has run out. A subclass changes the course by giving another Anime.
 */
namespace Game.Battle;

/// <summary>The foe is taken off the field.</summary>
public class FoeDisappear : FoeBaseEnd
{
    public override string sourceStateType => Disappear;

    public FoeDisappearStatus status
    {
        get => Phase.Current;
        protected set => Phase.Current = value;
    }

    private Phases<FoeDisappearStatus> Phase => field ??= new(EnterPhase, Clock);

    /// <summary>The animation; empty for a foe that is simply gone.</summary>
    protected virtual string Anime => enemy.disappearAnime;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.deathAction?.Invoke(enemy);
        CountEnd(death: false);
        HideByState(true);
        Clear();
        // Comes after the counting and clearing, because Over removes the foe. An empty name skips
        // the Anime phase altogether.
        status = Anime.Length == 0 ? FoeDisappearStatus.Over : FoeDisappearStatus.Anime;
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (status == FoeDisappearStatus.Anime && Clock.Passed(dt))
            status = FoeDisappearStatus.Over;
    }

    public override void WillExit(State? next, bool disposed)
    {
        // Takes back the hiding from DidEnter for a foe that goes on to another state.
        if (!disposed)
            HideByState(false);
        Phase.Reset();
        base.WillExit(next, disposed);
    }

    /// <summary>
    /// The length that playAnime returns sets how long the phase lasts.
    /// </summary>
    public virtual void runDisappearAction() => Clock.Start(enemy.playAnime(Anime, false));

    public virtual void runOverAction() => Remove();

    private void EnterPhase(FoeDisappearStatus phase)
    {
        if (phase == FoeDisappearStatus.Anime)
            runDisappearAction();
        else if (phase == FoeDisappearStatus.Over)
            runOverAction();
    }
}

public enum FoeDisappearStatus
{
    None,
    Anime,
    Over,
}
