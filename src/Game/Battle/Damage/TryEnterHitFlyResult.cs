namespace Game.Battle;

/// <summary>What becomes of a foe that is about to be knocked into the air. Skills may change it.</summary>
public enum TryEnterHitFlyResult
{
    None,
    HitOut,
}
