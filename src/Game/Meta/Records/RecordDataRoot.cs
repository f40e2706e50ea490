using Game.Data;

namespace Game.Meta.Records;

// TODO: records - saving and loading
public sealed class RecordDataRoot : UnitSimpleData<RecordConfigRoot>
{
    public void recordHero() { }

    public void recordRevive() { }
}
