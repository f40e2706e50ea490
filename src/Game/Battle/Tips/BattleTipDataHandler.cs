namespace Game.Battle;

/// <summary>The module "battleTip". What the player has seen stays on this device.</summary>
public sealed class BattleTipDataHandler : SimpleDataHandler<BattleTipConfigRoot, BattleTipDataRoot, BattleTipDataHandler>
{
    public override string module => "battleTip";
}
