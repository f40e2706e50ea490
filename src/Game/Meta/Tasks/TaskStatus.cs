namespace Game.Meta;

/// <summary>The state of a task; used by every feature that has tasks.</summary>
public enum TaskStatus
{
    Unlock = 0, // counts reports
    Complete = 1, // the reward can be claimed
    Claim = 2,
    AllClaim = 3, // the last step of a chained event task is claimed
}

/// <summary>The state of a chest on the activity bar.</summary>
public enum TaskStageStatus
{
    Lock = 0,
    Unlock = 1, // the reward can be claimed
    Claim = 2,
}

/// <summary>Whether a set of tasks is unlocked.</summary>
public enum TaskBasicStatus
{
    None = 0,
    Unlock = 1,
}
