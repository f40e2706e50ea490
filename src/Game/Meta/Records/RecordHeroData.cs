using Game.Battle.Heroes;
using Game.Battle.Stages;

namespace Game.Meta.Records;

/// <summary>How the hero of a run is.</summary>
// TODO: records - saving and loading
public class RecordHeroData
{
    public int heroId { get; set; }

    /// <summary>The hero shall be as he was, not as he begins.</summary>
    public bool needLoadByRecord { get; set; }

    public HeroIns? heroIns { get; set; }

    public void reloadByConfig(ChapterConfig config) { }
}
