namespace Game.Events;

/// <summary>
/// A board whose cells open at random for a point each. Full lines give extra rewards; when all marked ones are full, a new board
/// begins.
/// </summary>
public sealed class HDBingoSection : HDSection
{
    private const string CellsKey = "bingoCommonSlotObjects", LinesKey = "bingoExtraSlotObjects";

    public override string Module => HDModule.Bingo;

    public override void Read(HDContentConfig config, Dictionary<string, object?>? parameters)
    {
        config.bingoMap = parameters.objectValue<HDBingoMapConfig>("bingoMap");
        config.bingoCommonReward = parameters.objectDictValueByDict<HDBingoCommonRewardConfig>("bingoCommonReward");
        config.bingoExtraReward = parameters.objectDictValueByDict<HDBingoExtraRewardConfig>("bingoExtraReward");
    }

    public override void Load(HDContentData content, Dictionary<string, object?>? saved)
    {
        content.bingoCommonSlotList = Restore<HDBingoCommonSlotData>(CellsKey);
        content.bingoExtraSlotList = Restore<HDBingoExtraSlotData>(LinesKey);

        List<T> Restore<T>(string key) where T : BingoSlot, new() =>
        [
            .. saved.dictionaryListValue(key).Select(record =>
            {
                var slot = new T();
                slot.reloadByData(record, content.config);
                return slot;
            }).OrderBy(static slot => (slot.slotY, slot.slotX)),
        ];
    }

    // Deals a board to a run that began before its content had one. There would be nothing to draw otherwise.
    public override void Bind(HDContentData content)
    {
        if (content.parent.currId == content.id && content.claimAllBingoCommonSlot)
            content.resetBingo();
    }

    public override void Save(HDContentData content)
    {
        content.cacheData.setList(CellsKey, content.bingoCommonSlotList.ConvertAll<object?>(static cell => cell.toCacheData()));
        content.cacheData.setList(LinesKey, content.bingoExtraSlotList.ConvertAll<object?>(static line => line.toCacheData()));
    }

    public override void Reset(HDContentData content, int maxStage) => content.resetBingo();

    public override void Watch(HDBadges badges, HDContentData content)
    {
        var tab = badges.Add(content.redPointBingoTabKey, under: content.redPointKey)
            .Dot(() => content.parent.hdPoint > 0 || content.stageList.Exists(static stage => stage.IsReady))
            .On(content.parent, (it, rule) => it.changeCountAction += rule.Check);
        content.stageList.ForEach(stage => tab.On(stage, (it, rule) => it.claimAction += rule.Check));
    }

    public override EventPage? MakePage(HDData data) => PageNamed(data, nameof(BingoHDUI.BingoHDBingoNode));
}
