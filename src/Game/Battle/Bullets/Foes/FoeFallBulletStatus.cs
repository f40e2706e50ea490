namespace Game.Battle;

public enum FoeFallBulletStatus
{
    None,

    /// <summary>The mark follows the target.</summary>
    Prepare,

    /// <summary>The mark stands still.</summary>
    PrepareOver,

    /// <summary>The bullet falls.</summary>
    Stay,

    Attack,
    AttackOver,
    Over,
}
