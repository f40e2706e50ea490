namespace Game.Battle;

/// <summary>One summoned foe; the id is that of its kind.</summary>
public sealed class FoeSummonUnitConfig : NSConfigObject
{
    public Vector2 pos { get; private set; }

    public float time { get; private set; }

    /// <summary>On which side of the target the foe appears, one of <see cref="FoePositionType"/>.</summary>
    public string type { get; private set; } = "";

    /// <summary>What <see cref="pos"/> is counted from, one of <see cref="FoeSummonRelativeType"/>.</summary>
    public string relative { get; private set; } = "";

    public Vector2 minPos { get; private set; }

    public Vector2 maxPos { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        pos = parameters.vec2Value("pos");
        time = parameters.floatValue("time");
        type = parameters.stringValue("type", FoePositionType.same);
        relative = parameters.stringValue("relative", FoeSummonRelativeType.HeroX);
        minPos = parameters.vec2Value("minPos");
        maxPos = parameters.vec2Value("maxPos");
    }
}
