namespace Game.Battle;

/// <summary>One nail, after a step back at <c>speed</c>.</summary>
public sealed class Foe30Attack1Config : Foe29Attack1Config
{
    /// <summary>He first jumps home, or strikes at once when he is there.</summary>
    public bool needResetPos { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        needResetPos = parameters.boolValue("needResetPos");
    }
}

/// <summary>Volleys of nails; <c>bulletCount</c> is that of each volley.</summary>
public sealed class Foe30Attack2Config : Foe29Attack2Config
{
    public float interval { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        interval = parameters.floatValue("interval");
    }
}
