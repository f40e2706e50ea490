namespace Game.Events;

// TODO: live events
public sealed class RaceHDDataRoot : UnitSimpleData<RaceHDConfigRoot>
{
    public List<RaceHDData> dataList { get; } = [];
}
