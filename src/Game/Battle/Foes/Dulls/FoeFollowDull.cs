namespace Game.Battle;

/// <summary>One of a company jumps off after its attack, and stays away until its leader gives it something else to do.</summary>
public class FoeFollowDull : FoeBaseDull
{
    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.playJump1Anime();
    }
}
