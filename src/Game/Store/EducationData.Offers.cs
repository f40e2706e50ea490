namespace Game.State;

/// <summary>When the game may offer something to buy.</summary>
// TODO: offers - the bounty and what follows a defeat
public partial class EducationData
{
    public void checkPopBountyWindow() { }

    /// <summary>The hero lost a battle of the main line.</summary>
    public void onBattleFail() { }
}
