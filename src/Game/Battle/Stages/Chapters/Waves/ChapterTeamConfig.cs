namespace Game.Battle;

/// <summary>How the foes of a timeline take turns.</summary>
public sealed partial class ChapterTeamConfig : NSConfigObject
{
    /// <summary>The class of the team.</summary>
    [Read] public string className { get; private set; } = "";

    [Read] public ChapterTeamMoveConfig move { get; private set; } = new();

    [Read] public ChapterTeamAttackConfig attack { get; private set; } = new();

    [Read] public ChapterTeamDullConfig dull { get; private set; } = new();
}

public sealed partial class ChapterTeamMoveConfig : NSObject
{
    /// <summary>Seconds until other foes may walk.</summary>
    [Read] public float time { get; private set; }

    /// <summary>How many foes walk at a time.</summary>
    [Read] public int max { get; private set; }
}

public sealed partial class ChapterTeamAttackConfig : NSObject
{
    /// <summary>How many foes attack at a time.</summary>
    [Read] public int max { get; private set; }

    /// <summary>Seconds between the attacks of two foes.</summary>
    [Read] public float interval { get; private set; }
}

public sealed partial class ChapterTeamDullConfig : NSObject
{
    [Read] public int triggerCount { get; private set; }

    [Read] public float dullTime { get; private set; }
}
