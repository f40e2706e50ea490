namespace Game.Meta;

/// <summary>Where a task stands, in any feature that has tasks.</summary>
public static class TaskStatus
{
    public const int Unlock = 0; // counting
    public const int Complete = 1; // the reward waits
    public const int Claim = 2;
    public const int AllClaim = 3; // the last step of a chained event task is claimed
}

/// <summary>Where a chest of a set of tasks stands.</summary>
public static class TaskStageStatus
{
    public const int Lock = 0;
    public const int Unlock = 1; // the reward waits
    public const int Claim = 2;
}

/// <summary>Whether a set of tasks is open to the player.</summary>
public static class TaskBasicStatus
{
    public const int None = 0;
    public const int Unlock = 1;
}
