namespace Game.Battle;

/// <summary>The foe is taken off the field.</summary>
public class FoeDisappear : FoeBaseEnd
{
    private float _currentDelay;
    private float _delay;
    private FoeDisappearStatus _status;

    public override string sourceStateType => Disappear;

    public FoeDisappearStatus status
    {
        get => _status;
        protected set
        {
            if (_status == value)
                return;

            _currentDelay = 0;
            _status = value;
            if (value == FoeDisappearStatus.Anime)
                runDisappearAction();
            else if (value == FoeDisappearStatus.Over)
                runOverAction();
        }
    }

    /// <summary>The animation; empty for a foe that is simply gone.</summary>
    protected virtual string Anime => enemy.disappearAnime;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.deathAction?.Invoke(enemy);
        CountEnd(death: false);
        HideByState(true);
        Clear();
        status = Anime.Length == 0 ? FoeDisappearStatus.Over : FoeDisappearStatus.Anime;
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (_status != FoeDisappearStatus.Anime)
            return;

        _currentDelay += dt;
        if (_currentDelay >= _delay)
            status = FoeDisappearStatus.Over;
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            HideByState(false);
        _status = FoeDisappearStatus.None;
        base.WillExit(next, disposed);
    }

    public virtual void runDisappearAction() => _delay = enemy.playAnime(Anime, false);

    public virtual void runOverAction() => Remove();
}

public enum FoeDisappearStatus
{
    None,
    Anime,
    Over,
}
