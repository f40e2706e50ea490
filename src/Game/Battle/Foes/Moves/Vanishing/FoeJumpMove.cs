/*
 * Puts a FoeHop in front of the usual walk. Entering the state starts the hop, unless the foe has
 * just made its first entrance and walks at once. Update drives the hop, which takes its
 * destination from Landing and finally runs the callback that sets baseStatus to Prepare. Leaving
 * the state stops the hop before the base class cleans up.
 */
namespace Game.Battle;

/// <summary>After each attack the foe jumps out of sight, and walks on from where it lands.</summary>
public class FoeJumpMove : FoeBaseVanishMove
{
    private FoeHop hop = null!;

    public FoeJumpMoveConfig moveConfig => (FoeJumpMoveConfig)config;
    public override FoeMoveType moveType => FoeMoveType.Normal;

    protected override bool Vanishes => hop.Status != FoeHopStatus.None;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        hop = new FoeHop(enemy, Landing, () =>
        {
            enemy.runEndMove();
            baseStatus = FoeMoveStatus.Prepare;
        });
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        hop.Update(dt);
    }

    public override void WillExit(State? next, bool disposed)
    {
        hop.Stop();
        base.WillExit(next, disposed);
    }

    public override void enterPrepareAction(State? previous)
    {
        if (IsNewAfter(previous))
        {
            base.enterPrepareAction(previous);
            return;
        }

        // Read before the hop starts, as the hop may hide the foe. A foe already hidden skips the
        // animation of disappearing and runBeginMove.
        var seen = !enemy.isHidden;
        hop.Start(seen ? moveConfig.disappearAni : null, moveConfig.disappearTime, moveConfig.appearAni);
        if (seen)
            enemy.runBeginMove();
    }

    private Vector2 Landing()
    {
        var place = moveConfig.type switch
        {
            FoeMovePosType.targetPos => (attackTarget ?? enemy).footCenter,
            FoeMovePosType.preparePos => enemy.getFoePreparePos(),
            _ => FoeLandings.ByType(enemy, moveConfig.type, range),
        };
        // The offset is added after Y is replaced: a place of (10, 2), a middle of 0 and an offset
        // of (3, -1) give (13, -1). Without offsets the place keeps its own Y.
        return moveConfig.pos.Count == 0 ? place : place with { Y = FoeLandings.MiddleY(enemy) } + FoeLandings.AnyOf(moveConfig.pos);
    }
}
