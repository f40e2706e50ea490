namespace Game.Store;

partial class VipDataRoot
{
    public VipData? prevData => getData(level - 1);
}
