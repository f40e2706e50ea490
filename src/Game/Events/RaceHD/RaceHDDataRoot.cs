namespace Game.Events.RaceHD;

// TODO: events
public class RaceHDDataRoot
{
    public List<RaceHDData> dataList { get; } = [];
}
