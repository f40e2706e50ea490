/*
 * Gives Foe19Attack4 one volley for each entry of bulletConfig, so the length of that list is
 * their number, without a separate count.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="Foe19Attack4"/>.</summary>
public sealed partial class Foe19Attack4Config : FoeShootAttackConfig
{
    /// <summary>Seconds between two volleys.</summary>
    [Read] public float interval { get; private set; }

    [Read("bullets")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits) => limits.Known(bulletConfig);
}
