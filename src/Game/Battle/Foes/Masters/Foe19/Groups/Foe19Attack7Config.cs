namespace Game.Battle;

/// <summary>Settings of <see cref="Foe19Attack7"/>. <c>range</c> is the distance from the hero at which the foe lands.</summary>
public sealed class Foe19Attack7Config : Foe19Attack8Config
{
    /// <summary>Seconds from the jump to the landing.</summary>
    public float disappearTime { get; private set; }

    /// <summary>Offsets of the landing, of which one is drawn.</summary>
    public List<Vector2> pos { get; private set; } = [];

    public string? disappearAni { get; private set; }

    public string? appearAni { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        disappearTime = parameters.floatValue("disappearTime");
        pos = parameters.vec2ListValue("pos");
        disappearAni = parameters.stringValue("disappearAni", "jump1");
        appearAni = parameters.stringValue("appearAni", "jump2");
    }
}
