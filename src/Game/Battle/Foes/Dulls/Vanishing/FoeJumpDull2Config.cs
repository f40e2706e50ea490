namespace Game.Battle;

/// <summary>Settings of <see cref="FoeJumpDull2"/>.</summary>
public sealed class FoeJumpDull2Config : FoeJumpDull3Config
{
    public float probability { get; private set; }

    public BulletConfig? bulletConfig { get; private set; }

    public float interval { get; private set; }

    public int count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        probability = parameters.floatValue("probability");
        bulletConfig = parameters.bulletValue("bullet");
        interval = parameters.floatValue("interval");
        count = parameters.intValue("count");
    }
}
