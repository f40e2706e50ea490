namespace Game.Battle;

/// <summary>A pause that may begin with a jump out of sight, to a place beside the hero. The jump doesn't count as rest.</summary>
public abstract class FoeBaseJumpDull : FoeRelativeDull
{
    private FoeHop hop = null!;

    public override bool canMix => !enemy.isHidden;

    /// <summary>Null for a foe whose pause has no settings.</summary>
    protected FoeJumpDull3Config? Jump => config as FoeJumpDull3Config;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        hop = new FoeHop(enemy, getAwayPos, () => baseStatus = FoeRelativeDullStatus.Prepare);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        hop.Update(dt);
    }

    public override void WillExit(State? next, bool disposed)
    {
        hop.Stop();
        ShowUnlessTakenOver(next, disposed);
        base.WillExit(next, disposed);
    }

    public override void enterPrepareAction(State? previousState)
    {
        if (Jump is { } jump && JumpsAfter(previousState))
            hop.Start(jump.disappearAni, jump.disappearTime, jump.appearAni);
        else
            base.enterPrepareAction(previousState);
    }

    public virtual Vector2 getAwayPos() => FoeLandings.Away(enemy, battleObject.hero, range) + FoeLandings.AnyOf(Jump!.pos);

    protected override bool IsShownBy(string moment) => FoeHop.Shows(moment);

    protected abstract bool JumpsAfter(State? previous);
}
