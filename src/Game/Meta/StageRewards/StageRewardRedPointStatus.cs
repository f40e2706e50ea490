namespace Game.Meta;

/// <summary>The state of the red point on the player's portrait that leads him to the list of stage rewards.</summary>
public static class StageRewardRedPointStatus
{
    public const int locked = 0;
    public const int unlocked = 1;
    public const int viewed = 2;
}
