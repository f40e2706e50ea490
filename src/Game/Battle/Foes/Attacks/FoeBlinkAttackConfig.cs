namespace Game.Battle;

/// <summary>Vanishes and strikes from elsewhere.</summary>
public class FoeBlinkAttackConfig : FoeAttackConfig
{
    /// <summary>Gone for at least so many seconds.</summary>
    public float disappearTime { get; private set; }

    public string disappearAni { get; protected set; } = "";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        disappearTime = parameters.floatValue("disappearTime");
        disappearAni = parameters.stringValue("disappearAni", "jump1");
    }
}
