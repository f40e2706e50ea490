namespace Game.Store;

partial class StoreItemConfig
{
    [Read] public bool localChest { get; private set; }

    [Read] public bool toggleCostWhenDraw { get; private set; }

    [Read] public bool needRecordReward { get; private set; }
}
