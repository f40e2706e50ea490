namespace Game.Meta;

/// <summary>The state of the red point on the player's portrait that leads him to the list of stage rewards.</summary>
public enum StageRewardRedPointStatus
{
    locked = 0,
    unlocked = 1,
    viewed = 2,
}
