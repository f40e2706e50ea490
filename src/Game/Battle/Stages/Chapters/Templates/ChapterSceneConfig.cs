namespace Game.Battle;

/// <summary>The number of stages over which new foes are spread, and which of these stages they get.</summary>
public sealed class ChapterSceneConfig : NSConfigObject
{
    public int count { get; private set; }

    public ChapterScenePosConfig pos { get; private set; } = new();

    public int stagePool { get; private set; }

    public ChapterStagePoolListConfig? stagePoolConfig { get; set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        count = parameters.intValue("count");
        pos = parameters.objectValueByDict<ChapterScenePosConfig>("pos");
        stagePool = parameters.intValue("stagePool");
    }
}

/// <summary>Positions of stages, from 1: for the new foes, for others of their kind, and for foes of another kind.</summary>
public sealed class ChapterScenePosConfig : NSObject
{
    public List<int> newFoe { get; private set; } = [];

    public List<int> major { get; private set; } = [];

    public List<int> minor { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        newFoe = parameters.intListValue("newFoe");
        major = parameters.intListValue("major");
        minor = parameters.intListValue("minor");
    }
}
