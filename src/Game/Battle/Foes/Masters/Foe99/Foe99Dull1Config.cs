namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe99Dull1"/>. The first shell lands where the foe stood, each further one <see cref="gap"/> farther
/// behind it.
/// </summary>
public sealed class Foe99Dull1Config : FoeBackDullConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    public int bulletCount { get; private set; }

    public float interval { get; private set; }

    public float gap { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet", IC.NotFound);
        bulletCount = parameters.intValue("bulletCount", 3);
        interval = parameters.floatValue("interval");
        gap = parameters.floatValue("gap", 3);
    }
}
