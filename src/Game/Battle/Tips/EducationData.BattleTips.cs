namespace Game.State;

/// <summary>Hints for players who have lost a fight.</summary>
public partial class EducationData
{
    private readonly List<BattleTipData> battleTipDict = [];
    private readonly List<BattleTipData> newBattleTipDict = [];

    public BattleTipDataRoot? battleTipDataRoot => BattleTipDataHandler.Instance.dataRoot;

    /// <summary>
    /// A hint for which the player has come far enough, if possible one that he has not seen. Empty if there is none.
    /// </summary>
    public string getBattleTip()
    {
        battleTipDict.Clear();
        newBattleTipDict.Clear();
        foreach (var tip in battleTipDataRoot?.dataList ?? [])
        {
            if (tip.config.stage > (chapterData?.maxStage ?? 0))
                continue;

            battleTipDict.Add(tip);
            if (tip.viewCount == 0)
                newBattleTipDict.Add(tip);
        }

        var choice = newBattleTipDict.Count > 0 ? newBattleTipDict : battleTipDict;
        if (choice.Count == 0)
            return "";

        var chosen = choice[IntConvert.toCCRandomIndex(choice.Count)];
        chosen.view();
        saveBattleTip();
        return chosen.config.desc;
    }

    public void saveBattleTip() => addCacheData("battleTip");
}
