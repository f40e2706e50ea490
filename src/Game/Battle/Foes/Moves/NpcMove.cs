/*
 * Loops between two statuses: Prepare plays the hold animation and starts the cooldown clock, and
 * Over turns the ally and chooses its attack.
 */
namespace Game.Battle;

/// <summary>An ally that stands where it is, and strikes whenever its pause is over.</summary>
[StatusType<NpcMoveStatus>]
public partial class NpcMove : FoeBaseMove
{
    public override FoeMoveType moveType => FoeMoveType.Normal;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[NpcMoveStatus.Prepare] = () =>
        {
            enemy.playHoldAnime();
            Clock.Start(enemyData.cooldown);
        };
        statusActions[NpcMoveStatus.Over] = () =>
        {
            enemy.resetDirection();
            ChooseAttack();
        };
        // GoOn gets the frame time and names Over as the status that follows the pause.
        updateActions[NpcMoveStatus.Prepare] = dt => GoOn(dt, NpcMoveStatus.Over);
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        // Each entry begins with the pause, so the cooldown comes before the strike.
        baseStatus = NpcMoveStatus.Prepare;
    }
}

public enum NpcMoveStatus
{
    None = 0,
    Prepare = 1,
    Over = 2,
}
