namespace Game.Events;

/// <summary>Sample players have come for more than three days, so their login bonus is open.</summary>
public sealed class LoginBonusSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub) => hub.unlockLoginBonus();
}
