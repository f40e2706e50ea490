namespace Game.Battle;

/// <summary>After so many seconds of attacking the foe ends itself.</summary>
public sealed class FoeAttackSuicideConfig : NSObject
{
    public float duration { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        duration = parameters.floatValue("duration");
    }
}
