namespace Game.Events;

public sealed class RaceHDDataRoot : SimpleProtobufDataRoot<RaceHDConfig, RaceHDData, RaceHDConfigRoot>
{
    public void setNext() => dataList.ForEach(static race => race.setNext());
}
