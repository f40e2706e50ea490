namespace Game.Battle;

/// <summary>How the foes of a timeline take turns.</summary>
public sealed class ChapterTeamConfig : NSConfigObject
{
    /// <summary>The class of the team.</summary>
    public string className { get; private set; } = "";

    public ChapterTeamMoveConfig move { get; private set; } = new();

    public ChapterTeamAttackConfig attack { get; private set; } = new();

    public ChapterTeamDullConfig dull { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        className = parameters.stringValue("className", "")!;
        move = parameters.objectValueByDict<ChapterTeamMoveConfig>("move");
        attack = parameters.objectValueByDict<ChapterTeamAttackConfig>("attack");
        dull = parameters.objectValueByDict<ChapterTeamDullConfig>("dull");
    }
}

public sealed class ChapterTeamMoveConfig : NSObject
{
    /// <summary>Seconds until other foes may walk.</summary>
    public float time { get; private set; }

    /// <summary>How many foes walk at a time.</summary>
    public int max { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        time = parameters.floatValue("time");
        max = parameters.intValue("max");
    }
}

public sealed class ChapterTeamAttackConfig : NSObject
{
    /// <summary>How many foes attack at a time.</summary>
    public int max { get; private set; }

    /// <summary>Seconds between the attacks of two foes.</summary>
    public float interval { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        max = parameters.intValue("max");
        interval = parameters.floatValue("interval");
    }
}

public sealed class ChapterTeamDullConfig : NSObject
{
    public int triggerCount { get; private set; }

    public float dullTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        triggerCount = parameters.intValue("triggerCount");
        dullTime = parameters.floatValue("dullTime");
    }
}
