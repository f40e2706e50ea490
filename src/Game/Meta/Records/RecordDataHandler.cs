using Game.Core;

namespace Game.Meta.Records;

// TODO: records - saving and loading
public sealed class RecordDataHandler : SingletonData<RecordDataHandler>
{
    public void recordHero() { }

    public void recordRevive() { }

    protected override void OnInit() { }
}
