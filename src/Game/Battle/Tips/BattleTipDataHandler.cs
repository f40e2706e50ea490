namespace Game.Battle;

/// <summary>The module "battleTip". Which hints the player has seen is saved on this device only.</summary>
public sealed class BattleTipDataHandler : SimpleDataHandler<BattleTipConfigRoot, BattleTipDataRoot, BattleTipDataHandler>
{
    public override string module => "battleTip";
}

/// <summary>The data rows of all hints.</summary>
public sealed class BattleTipConfigRoot : SimpleConfigRoot<BattleTipConfig>;

/// <summary>Which hints the player has seen.</summary>
public sealed class BattleTipDataRoot : SimpleDataRoot<BattleTipConfig, BattleTipData, BattleTipConfigRoot>;
