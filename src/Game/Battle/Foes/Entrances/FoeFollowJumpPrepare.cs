namespace Game.Battle;

/// <summary>The foe jumps in each time that its leader calls it back.</summary>
public class FoeFollowJumpPrepare : FoeJumpPrepare
{
    public override void prepare() => baseStatus = FoeJumpPrepareStatus.Prepare;
}
