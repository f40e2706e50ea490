namespace Game.Battle;

/// <summary>What happens when a foe is hit.</summary>
public sealed partial class FoeHurtConfig : NSConfigObject
{
    /// <summary>Gold for the foe's whole health. Each hit drops its share of it.</summary>
    [Read] public float gold { get; private set; }

    /// <summary>Coins fly out of the foe.</summary>
    [Read] public bool dropGoldAnime { get; private set; }
}
