namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe99Dull1"/>. The first shell lands where the foe stood, each further one <see cref="gap"/> farther
/// behind it.
/// </summary>
public sealed partial class Foe99Dull1Config : FoeBackDullConfig
{
    [Read("bullet")] public BulletConfig? bulletConfig { get; private set; }

    [Read] public int bulletCount { get; private set; } = 3;

    [Read] public float interval { get; private set; }

    [Read] public float gap { get; private set; } = 3;
}
