using Game.Battle;
using Game.Battle.Heroes;
using Game.Battle.Stages;
using Game.Meta.Records;

namespace Game.State;

/// <summary>Runs that can go on after the program has ended.</summary>
// TODO: records - saving them
public partial class EducationData
{
    private readonly Dictionary<int, RecordData> records = [];

    public RecordData addRecordData(ChapterConfig config) => records[config.id] = new RecordData { config = config };

    public RecordData? getRecordData(int id) => records.GetValueOrDefault(id);

    public void removeRecordData(int id) => records.Remove(id);

    public void recordStart(RecordData record, BattleObject battle) => record.battleObject = battle;

    public void recordParameters() { }

    public void recordHeroParameters() { }

    public void recordHeroStart(RecordHeroData record, HeroConfig config) => record.heroId = config.id;
}
