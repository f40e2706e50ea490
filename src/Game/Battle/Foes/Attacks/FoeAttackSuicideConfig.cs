namespace Game.Battle;

/// <summary>Lets the foe end itself when its attacks together have taken a number of seconds.</summary>
public sealed class FoeAttackSuicideConfig : NSObject
{
    public float duration { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        duration = parameters.floatValue("duration");
    }
}
