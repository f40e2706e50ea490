namespace Game.Battle;

public enum FoeFallBulletStatus
{
    None,

    /// <summary>The mark follows the target.</summary>
    Prepare,

    /// <summary>The mark stays where it is.</summary>
    PrepareOver,

    /// <summary>It falls.</summary>
    Stay,

    Attack,
    AttackOver,
    Over,
}
