namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe38Attack1"/>. <c>moveTime</c> is the time that the roll up to the hero should take.
/// </summary>
public partial class Foe38Attack1Config : FoeAttackConfig
{
    [Read] public float rollSpeed { get; private set; }

    /// <summary>Where the foe strikes, counted from the hero, on the foe's side. One entry is drawn.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits) => limits.AboveZero(moveTime);
}

/// <summary>Settings of <see cref="Foe38Attack2"/>.</summary>
public sealed partial class Foe38Attack2Config : Foe38Attack1Config
{
    /// <summary>The least length that counts for the speed of the roll away.</summary>
    [Read] public float moveRange { get; private set; }
}
