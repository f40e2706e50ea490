namespace Game.Battle;

/// <summary>What happens to a foe who is about to be thrown into the air. Skills may change it.</summary>
public enum TryEnterHitFlyResult
{
    None,
    HitOut,
}
