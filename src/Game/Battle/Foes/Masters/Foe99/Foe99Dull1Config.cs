namespace Game.Battle;

/// <summary>A leap back with shells: the first lands where he stood, each next one <see cref="gap"/> farther behind him.</summary>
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
