namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBlinkAttack"/>.</summary>
public class FoeBlinkAttackConfig : FoeAttackConfig
{
    /// <summary>The least number of seconds for which the foe is gone.</summary>
    public float disappearTime { get; private set; }

    public string disappearAni { get; protected set; } = "";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        disappearTime = parameters.floatValue("disappearTime");
        disappearAni = parameters.stringValue("disappearAni", "jump1");
    }
}
