namespace Game.Battle;

/// <summary>The number of stages over which new foes are spread, and which of these stages they get.</summary>
public sealed partial class ChapterSceneConfig : NSConfigObject
{
    [Read] public int count { get; private set; }

    [Read] public ChapterScenePosConfig pos { get; private set; } = new();

    [Read] public int stagePool { get; private set; }

    public ChapterStagePoolListConfig? stagePoolConfig { get; set; }
}

/// <summary>Positions of stages, from 1: for the new foes, for others of their kind, and for foes of another kind.</summary>
public sealed partial class ChapterScenePosConfig : NSObject
{
    [Read] public List<int> newFoe { get; private set; } = [];

    [Read] public List<int> major { get; private set; } = [];

    [Read] public List<int> minor { get; private set; } = [];
}
