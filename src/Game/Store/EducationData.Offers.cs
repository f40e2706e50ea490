namespace Game.State;

/// <summary>When the game may offer something to buy.</summary>
// TODO: bounty
public partial class EducationData
{
    public void checkPopBountyWindow() { }
}
