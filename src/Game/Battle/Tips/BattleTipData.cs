namespace Game.Battle;

/// <summary>How often the player has seen a hint.</summary>
public sealed partial class BattleTipData : UnitSimpleData<BattleTipConfig>
{
    [Saved] public int viewCount { get; set; }

    public void view() => viewCount++;
}
