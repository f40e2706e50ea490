namespace Game.Battle;

/// <summary>Groups of arrows that fall while he is away. He lands <c>range</c> from the hero.</summary>
public sealed class Foe19Attack7Config : Foe19Attack8Config
{
    /// <summary>Seconds from his jump to his landing.</summary>
    public float disappearTime { get; private set; }

    /// <summary>One is drawn, and moves his landing.</summary>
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
