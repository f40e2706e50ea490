namespace Game.Battle;

/// <summary>Settings of <see cref="FoeGroupAttack"/>.</summary>
public sealed partial class FoeGroupAttackConfig : FoeAttackConfig
{
    /// <summary>Seconds between two shots.</summary>
    [Read] public float interval { get; private set; }

    /// <summary>Null for a leader that doesn't shoot.</summary>
    [Read("bullet")] public BulletConfig? bulletConfig { get; private set; }
}
