namespace Game.State;

/// <summary>Hints for players who have lost a fight.</summary>
public partial class EducationData
{
    public BattleTipDataRoot? battleTipDataRoot => BattleTipDataHandler.Instance.dataRoot;

    /// <summary>The next hint; empty if there is none.</summary>
    public string getBattleTip()
    {
        if (battleTipDataRoot?.Pick(chapterData?.maxStage ?? 0) is not { } tip)
            return "";

        tip.view();
        saveBattleTip();
        return tip.config.desc;
    }

    public void saveBattleTip() => addCacheData("battleTip");
}
