/*
 * Chains two FoeHop objects in front of the usual walk. The callback of the feint starts the real
 * hop, and the callback of that one sets baseStatus to Prepare. A foe that is already hidden skips
 * the feint, and one that has just made its first entrance skips both.
 */
namespace Game.Battle;

/// <summary>After each attack the foe jumps twice: first to somewhere near, as a feint, and then to its place.</summary>
public class FoeQuickMove : FoeBaseVanishMove
{
    private FoeHop feint = null!;
    private FoeHop hop = null!;

    public FoeQuickMoveConfig moveConfig => (FoeQuickMoveConfig)config;
    public override FoeMoveType moveType => FoeMoveType.Normal;

    protected override bool Vanishes => feint.Status != FoeHopStatus.None || hop.Status != FoeHopStatus.None;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        // The field hop is read when the feint ends, so it may still be null here. The foe's Y is
        // dropped: from (8, 2) an offset of (-3, 1) leads to (5, 1).
        feint = new FoeHop(enemy, () => enemy.footCenter with { Y = 0 } + FoeLandings.AnyOf(moveConfig.pos), () => Jump(hop));
        hop = new FoeHop(enemy, () => FoeLandings.ByType(enemy, moveConfig.type, range), () => baseStatus = FoeMoveStatus.Prepare);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        // Updated before the feint, so that a hop started by the feint's end doesn't also spend
        // this dt.
        hop.Update(dt);
        feint.Update(dt);
    }

    public override void WillExit(State? next, bool disposed)
    {
        feint.Stop();
        hop.Stop();
        base.WillExit(next, disposed);
    }

    public override void enterPrepareAction(State? previous)
    {
        if (IsNewAfter(previous))
            base.enterPrepareAction(previous);
        else
            Jump(enemy.isHidden ? hop : feint);
    }

    private void Jump(FoeHop which)
    {
        enemy.removeLinearVelocity();
        which.Start(enemy.jump1Anime, 0, enemy.jump2Anime);
    }
}
