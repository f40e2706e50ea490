namespace Game.Battle;

/// <summary>A member of a group jumps away after its attack, and stays away until its leader calls it.</summary>
public class FoeFollowDull : FoeBaseDull
{
    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.playJump1Anime();
    }
}
