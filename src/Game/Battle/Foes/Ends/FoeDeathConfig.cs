namespace Game.Battle;

/// <summary>What happens when a foe dies.</summary>
public sealed partial class FoeDeathConfig : NSConfigObject
{
    /// <summary>Coins fly out of the foe.</summary>
    [Read] public bool dropGoldAnime { get; private set; }

    [Read("bullet")] public BulletConfig? bulletConfig { get; private set; }
}
