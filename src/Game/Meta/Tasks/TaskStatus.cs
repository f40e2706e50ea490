namespace Game.Meta;

/// <summary>Where a task stands, in any feature that has tasks.</summary>
public static class TaskStatus
{
    public const int Unlock = 0; // counting
    public const int Complete = 1; // the reward waits
    public const int Claim = 2;
    public const int AllClaim = 3; // the last step of a chained event task is claimed
}
