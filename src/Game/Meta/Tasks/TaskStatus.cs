namespace Game.Meta;

/// <summary>The state of a task; used by every feature that has tasks.</summary>
public static class TaskStatus
{
    public const int Unlock = 0; // counts reports
    public const int Complete = 1; // the reward can be claimed
    public const int Claim = 2;
    public const int AllClaim = 3; // the last step of a chained event task is claimed
}

/// <summary>The state of a chest on the activity bar.</summary>
public static class TaskStageStatus
{
    public const int Lock = 0;
    public const int Unlock = 1; // the reward can be claimed
    public const int Claim = 2;
}

/// <summary>Whether a set of tasks is unlocked.</summary>
public static class TaskBasicStatus
{
    public const int None = 0;
    public const int Unlock = 1;
}
