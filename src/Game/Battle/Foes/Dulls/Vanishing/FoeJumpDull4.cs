namespace Game.Battle;

/// <summary>A pause that always begins with a jump away.</summary>
public class FoeJumpDull4 : FoeBaseJumpDull
{
    protected override bool JumpsAfter(State? previous) => true;
}
