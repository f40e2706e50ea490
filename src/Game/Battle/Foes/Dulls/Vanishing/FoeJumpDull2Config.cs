namespace Game.Battle;

/// <summary>Jumps away by chance, and shoots.</summary>
public sealed class FoeJumpDull2Config : FoeDullConfig
{
    public float probability { get; private set; }

    public float disappearTime { get; private set; }

    public List<Vector2> pos { get; private set; } = [];

    public string disappearAni { get; private set; } = "";

    public string appearAni { get; private set; } = "";

    public BulletConfig? bulletConfig { get; private set; }

    public float interval { get; private set; }

    public int count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        probability = parameters.floatValue("probability");
        disappearTime = parameters.floatValue("disappearTime");
        pos = parameters.vec2ListValue("pos");
        disappearAni = parameters.stringValue("disappearAni", "jump1");
        appearAni = parameters.stringValue("appearAni", "jump2");
        bulletConfig = parameters.bulletValue("bullet");
        interval = parameters.floatValue("interval");
        count = parameters.intValue("count");
    }
}
