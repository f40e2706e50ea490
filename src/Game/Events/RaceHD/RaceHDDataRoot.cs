using Game.Data;
using Game.Data.Configs;

namespace Game.Events.RaceHD;

// TODO: live events
public sealed class RaceHDDataRoot : UnitSimpleData<RaceHDConfigRoot>
{
    public List<RaceHDData> dataList { get; } = [];
}
