namespace Game.Battle;

/// <summary>The module "battleTip". Which hints the player has seen is saved on this device only.</summary>
public sealed class BattleTipDataHandler : SimpleDataHandler<BattleTipConfigRoot, BattleTipDataRoot, BattleTipDataHandler>
{
    public override string module => "battleTip";
}

/// <summary>The data rows of all hints.</summary>
public sealed class BattleTipConfigRoot : SimpleConfigRoot<BattleTipConfig>;

/// <summary>Which hints the player has seen.</summary>
public sealed class BattleTipDataRoot : SimpleDataRoot<BattleTipConfig, BattleTipData, BattleTipConfigRoot>
{
    /// <summary>A random hint for a player who has come this far, if possible one that he has not seen; null if there is none.</summary>
    public BattleTipData? Pick(int maxStage)
    {
        var fitting = dataList.FindAll(tip => tip.config.stage <= maxStage);
        return fitting.FindAll(static tip => tip.viewCount == 0).getRandomOne() ?? fitting.getRandomOne();
    }
}
