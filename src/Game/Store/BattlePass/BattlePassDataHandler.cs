/*
 * Ties the config and the player's data of the battle pass to the module name "battlePass".
 */
namespace Game.Store;

/// <summary>The battle pass.</summary>
public sealed class BattlePassDataHandler : SimpleDataHandler<BPConfigRoot, BPDataRoot, BattlePassDataHandler>
{
    public override string module => "battlePass";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
