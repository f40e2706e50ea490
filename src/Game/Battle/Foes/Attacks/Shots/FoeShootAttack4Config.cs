namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBulletAttack4"/>.</summary>
public sealed partial class FoeShootAttack4Config : FoeAttackConfig
{
    /// <summary>Seconds of winding up, for each entry of <see cref="bulletConfig"/>.</summary>
    [Read] public List<float> prepareTimes { get; private set; } = [];

    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];
}
