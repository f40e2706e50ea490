/*
 * Adds three times to the settings of a foe's move. The base class reads its own values first,
 * then each time is read under its own name.
 */
namespace Game.Battle;

public sealed class FoeMove2Config : FoeMoveConfig
{
    public float stayTime { get; private set; }

    public float waitTime { get; private set; }

    public float warnTime { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        stayTime = parameters.floatValue("stayTime");
        waitTime = parameters.floatValue("waitTime");
        warnTime = parameters.floatValue("warnTime");
    }
}
