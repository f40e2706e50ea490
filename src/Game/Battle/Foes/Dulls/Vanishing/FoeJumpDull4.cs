namespace Game.Battle;

/// <summary>Jumps away at the beginning of every pause.</summary>
public class FoeJumpDull4 : FoeBaseJumpDull
{
    protected override bool JumpsAfter(State? previous) => true;
}
