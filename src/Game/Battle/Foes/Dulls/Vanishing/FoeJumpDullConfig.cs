/*
 * Fills its settings by hand in initializeByParameters, without Read attributes, after the base
 * class has read its own.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeJumpDull"/>.</summary>
public sealed class FoeJumpDullConfig : FoeBaseTouchyDullConfig
{
    public float disappearTime { get; private set; }

    public List<Vector2> pos { get; private set; } = [];

    /// <summary>
    /// Zero or less turns off the jumps at intervals; those from hits don't depend on it.
    /// </summary>
    public float interval { get; private set; }

    public string disappearAni { get; private set; } = "";

    public string appearAni { get; private set; } = "";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        disappearTime = parameters.floatValue("disappearTime");
        pos = parameters.vec2ListValue("pos");
        interval = parameters.floatValue("interval");
        // Both names are empty until this runs, and "jump1" and "jump2" are what they fall back
        // on.
        disappearAni = parameters.stringValue("disappearAni", "jump1");
        appearAni = parameters.stringValue("appearAni", "jump2");
    }
}
