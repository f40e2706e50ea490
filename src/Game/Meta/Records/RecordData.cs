using Game.Battle;
using Game.Battle.Stages;

namespace Game.Meta.Records;

/// <summary>How far a run has come, so that it can go on after the program has ended.</summary>
// TODO: records - saving and loading
public class RecordData
{
    public int id => config.id;

    public ChapterConfig config { get; init; } = null!;

    /// <summary>What the stages keep in it.</summary>
    public Dictionary<string, object?> cacheData { get; } = [];

    public RecordHeroData? recordHeroData { get; set; }

    /// <summary>The run that is on.</summary>
    public BattleObject? battleObject { get; set; }
}
